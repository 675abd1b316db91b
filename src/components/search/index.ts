export { ItemSearchRecentComponent } from './ItemSearchRecentComponent'
export { RemoveComponent } from './RemoveComponent'
export { SearchBox } from './SearchBox'
export { SuggestionsScreenComponent } from './SuggestionsScreenComponent'
