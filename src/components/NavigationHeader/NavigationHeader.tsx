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
	/** Replaces the back button on the left. */
	leading?: Slot;
	/** Replaces the assistant's button on the right. */
	action?: Slot;
	/** Replaces the title. */
	headerTitle?: string | ComponentType;
	withStickyOverviewHeader?: boolean;
	/** Shows only the logo and `leading`. */
	withLogoHeader?: boolean;
	withoutBackButton?: boolean;
	showBriskoAiIcon?: boolean;
}

const assistant = () => <BriskoAIButton />;
const nothing = () => null;

/** Renders nothing itself: it sets the header of the surrounding screen. */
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

	// Setting options rerenders every header of the stack, so they should change as rarely as possible.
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

/** A separate component, so that the screen isn't rerendered when the assistant opens. */
function HeaderStatusBar() {
	const isBelowChat = useIsTextChatOpen();
	const isOnSheet = useIsOnSheet();
	return <StatusBar barStyle={isBelowChat || isOnSheet ? "light-content" : "dark-content"} />;
}
