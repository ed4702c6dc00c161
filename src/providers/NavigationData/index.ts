export {
	NavigationDataContext,
	NavigationDataProvider,
	useReceivedNavigationData,
} from "./NavigationDataProvider";
