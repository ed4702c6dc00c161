import { useHeaderHeight } from "@react-navigation/elements";
import { useNavigation } from "@react-navigation/native";
import { type ComponentType, useLayoutEffect } from "react";
import { StatusBar } from "react-native";
import { useIsTextChatOpen } from "@/providers/BriskoAIView";
import { useTessalineContext } from "@/tessaline";
import { BriskoAIButton } from "./BriskoAIButton";
import { useIsOnSheet } from "./sheetScreens";
import {
	type HeaderOptions,
	useBuildBriskoLogoHeaderOptions,
	useBuildHeaderOptions,
} from "./useBuildHeaderOptions";
import { type Slot, useHeaderSlot } from "./useHeaderSlot";

interface NavigationHeaderProps {
	title?: string;
	/** Stands at the left in place of the back button. */
	leading?: Slot;
	/** Stands at the right in place of the assistant's button. */
	action?: Slot;
	/** Stands in place of the title. */
	headerTitle?: string | ComponentType;
	withStickyOverviewHeader?: boolean;
	/** The logo alone; of the above only `leading` shows. */
	withLogoHeader?: boolean;
	withoutBackButton?: boolean;
	showBriskoAiIcon?: boolean;
}

const assistant = () => <BriskoAIButton />;
const nothing = () => null;

/** Draws nothing where it stands: it sets the header of the screen that contains it. */
export function NavigationHeader({
	title = "",
	leading,
	action,
	headerTitle,
	withStickyOverviewHeader,
	withLogoHeader = false,
	withoutBackButton,
	showBriskoAiIcon = true,
}: NavigationHeaderProps) {
	const navigation = useNavigation();
	const standard = useBuildHeaderOptions({ withStickyOverviewHeader, withoutBackButton });
	const logo = useBuildBriskoLogoHeaderOptions();
	const height = useHeaderHeight();
	const { setHeaderHeight } = useTessalineContext();

	useLayoutEffect(() => setHeaderHeight(height), [setHeaderHeight, height]);

	// Setting options draws every header of the stack: only a change of them is worth it.
	const drawLeading = useHeaderSlot(leading);
	const drawAction = useHeaderSlot(action);
	const drawTitle = useHeaderSlot(typeof headerTitle === "string" ? undefined : headerTitle);
	const left = leading && drawLeading;
	const middle =
		headerTitle && typeof headerTitle !== "string" ? drawTitle : headerTitle || undefined;
	const right = action ? drawAction : showBriskoAiIcon ? assistant : nothing;
	useLayoutEffect(() => {
		const own: HeaderOptions = withLogoHeader
			? { ...logo }
			: { ...standard, title, headerTitle: middle, headerRight: right };
		navigation.setOptions(left ? { ...own, headerLeft: left } : own);
	}, [navigation, withLogoHeader, logo, standard, title, left, middle, right]);
	return <HeaderStatusBar />;
}

/** On its own: the screen isn't drawn again when the assistant opens. */
function HeaderStatusBar() {
	const isBelowChat = useIsTextChatOpen();
	const isOnSheet = useIsOnSheet();
	return <StatusBar barStyle={isBelowChat || isOnSheet ? "light-content" : "dark-content"} />;
}
