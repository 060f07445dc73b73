import { Component, createContext, type ReactNode } from 'react'

/** Hears of each fault that cost a list one of its items. */
export const ItemFaultContext = createContext<(fault: unknown) => void>(() => undefined)

interface ListItemBoundaryProps<Item> {
  item: Item
  index: number
  renderItem: (info: { item: Item; index: number }) => ReactNode
  onFault: (fault: unknown) => void
}

type BoundaryState = { triedItem: unknown; hasFailed: boolean }

/** Leaves out an item that can't be rendered, until its record changes. The others stay. */
export class ListItemBoundary<Item> extends Component<ListItemBoundaryProps<Item>, BoundaryState> {
  state: BoundaryState = { triedItem: this.props.item, hasFailed: false }

  static getDerivedStateFromError = () => ({ hasFailed: true })

  static getDerivedStateFromProps = ({ item }: { item: unknown }, { triedItem }: BoundaryState) =>
    item === triedItem ? null : { triedItem: item, hasFailed: false }

  componentDidCatch(fault: unknown) {
    this.props.onFault(fault)
  }

  render() {
    return this.state.hasFailed ? null : <RenderedItem {...this.props} />
  }
}

// A boundary doesn't catch what it throws itself.
function RenderedItem<Item>({ renderItem, item, index }: ListItemBoundaryProps<Item>) {
  return renderItem({ item, index })
}
