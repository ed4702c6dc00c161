export {
	HomeContext,
	HomeProvider,
	useHomeContext,
	useHomeRefetch,
} from "./HomeContext";
export { HomePlace, useKeepPlace } from "./HomePlace";
export { offerFirstAction, useHomeOffer } from "./useHomeOffer";
export { useVisibleViewDimensions } from "./useVisibleViewDimensions";
