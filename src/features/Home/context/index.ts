export { HomeCardContainer, useKeepHeight } from "./HomeCardContainer";
export {
	HomeContext,
	HomeProvider,
	useHomeContext,
} from "./HomeContext";
export { offerFirstAction, useHomeOffer } from "./useHomeOffer";
export { useHomeRefetch } from "./useHomeRefetch";
export { useVisibleViewDimensions } from "./useVisibleViewDimensions";
