export { Tab } from "./Tab";
export { TabScreenContainer } from "./TabScreenContainer";
export {
	INITIAL_TAB_SIZE,
	InScrollViewContext,
	TabContextProvider,
	useTabState,
	useTabUpdater,
} from "./tabHeight";
