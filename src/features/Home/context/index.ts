export { HomeCardContainer, useKeepHeight } from "./HomeCardContainer";
export {
	HomeContext,
	HomeProvider,
	useHomeContext,
	useHomeRefetch,
} from "./HomeContext";
export { offerFirstAction, useHomeOffer } from "./useHomeOffer";
export { useVisibleViewDimensions } from "./useVisibleViewDimensions";
