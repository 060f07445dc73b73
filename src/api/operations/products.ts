/*
 * Reads a host's products, their categories and inventories, and pays for a product with money or
 * with a membership. All paths start from both the user and the host, so hostId is needed even
 * where a productId is given. Products pass through withLists on their way out, whether they come
 * from the list or alone, so screens can treat both alike. Payments send what remains of the
 * arguments after the two ids as the body and return a PaymentResponse.
 */
import { memberHostPath } from '@/api/core/apiPath'
import { DEFAULT_PAGE_PARAM, type PagedResponse } from '@/api/core/paging'
import { API_PRODUCTS } from '@/api/core/pathSegments'
import { authenticatedPagingRequest, authenticatedRequest } from '@/api/core/request'
import { withLists } from '@/api/core/withLists'
import type { PaymentResponse } from '@/api/records/payments'
import type {
  PayProductRequest,
  PayProductWithMembershipRequest,
  Product,
  ProductCategory,
  ProductInventory,
} from '@/api/records/products'

type ProductsArgs = { hostId: number; categoryId?: number; locationId?: number }

/**
 * The optional category and location narrow the list on the server. They are the same for all
 * pages of one call; only pageParam changes between them.
 */
export const getHostProducts = ({ hostId, ...query }: ProductsArgs) =>
  authenticatedPagingRequest(async ({ api, user, pageParam = DEFAULT_PAGE_PARAM }) => {
    const { data } = await api.get<PagedResponse<Product>>(memberHostPath(user, hostId, API_PRODUCTS), {
      params: { page: pageParam, ...query },
    })
    // Only payload is rebuilt; the paging fields beside it are kept as they came, since the caller
    // needs them to go on to the next page.
    return { ...data, payload: data.payload.map(product => withLists(product, 'variants')) }
  })

export const getHostProductsCategories = ({ hostId }: { hostId: number }) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<ProductCategory[]>(
      memberHostPath(user, hostId, API_PRODUCTS, 'categories'),
    )
    return data
  })

type ProductArgs = { hostId: number; productId: number }

export const getHostProduct = ({ hostId, productId }: ProductArgs) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<Product>(memberHostPath(user, hostId, API_PRODUCTS, productId))
    return withLists(data, 'variants')
  })

export const getHostProductInventories = ({ hostId, productId }: ProductArgs) =>
  authenticatedRequest(async ({ api, user }) => {
    // The answer is a plain array for one product, without paging and without the withLists step
    // that products get.
    const { data } = await api.get<ProductInventory[]>(
      memberHostPath(user, hostId, API_PRODUCTS, productId, 'inventories'),
    )
    return data
  })

/**
 * hostId and productId are taken out because the path already names them. A field added to
 * PayProductRequest reaches the body without a change here.
 */
export const payProduct = ({ hostId, productId, ...request }: ProductArgs & PayProductRequest) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.post<PaymentResponse>(
      memberHostPath(user, hostId, API_PRODUCTS, productId, 'pay'),
      request,
    )
    return data
  })

export const payProductWithMembership = ({
  hostId,
  productId,
  ...request
}: ProductArgs & PayProductWithMembershipRequest) =>
  authenticatedRequest(async ({ api, user }) => {
    // Differs from payProduct in the last path segment and in the type of the body; the answer has
    // the same type, so callers can handle both alike.
    const { data } = await api.post<PaymentResponse>(
      memberHostPath(user, hostId, API_PRODUCTS, productId, 'membership-pay'),
      request,
    )
    return data
  })
