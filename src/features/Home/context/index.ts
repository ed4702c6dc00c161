export {
	HomeContext,
	HomeProvider,
	type RefreshType,
	useHomeContext,
	useHomeRefetch,
} from "./HomeContext";
export { HomePlace, useKeepPlace } from "./HomePlace";
export { useVisibleViewDimensions } from "./useVisibleViewDimensions";
