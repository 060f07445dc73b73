const CUSTOMER_FIELD_PREFIX = 'customer-field-'

/** The name of a host's field in a form. */
export const getCustomerFieldName = (id: number) => CUSTOMER_FIELD_PREFIX + id
