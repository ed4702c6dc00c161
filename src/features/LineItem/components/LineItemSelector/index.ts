export { LineItemList } from "./LineItemList";
export { LineItemSelectorNavigator as LineItemSelector } from "./LineItemSelectorNavigator";
export {
	isMultipleSelection,
	type PickedLineItem,
	type Product,
	type SelectionHandler,
} from "./pickedLineItem";
export {
	INITIAL_PRODUCTS_LIST,
	PRODUCT_OR_SERVICE_FRAGMENT,
	PRODUCT_OR_SERVICE_FRAGMENT as ProductOrServiceFragment,
	PRODUCT_SEARCH,
} from "./queries";
export { TopBanner } from "./TopBanner";
export { singleSelect } from "./useLineItemMultiSelect";
