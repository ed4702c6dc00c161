export {
	HomeContext,
	HomeProvider,
	useHomeContext,
	useHomeRefetch,
} from "./HomeContext";
export { HomePlace, useKeepHeight } from "./HomePlace";
export { offerFirstAction, useHomeOffer } from "./useHomeOffer";
export { useVisibleViewDimensions } from "./useVisibleViewDimensions";
