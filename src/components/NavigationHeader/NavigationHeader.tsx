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

const renderAssistantButton = () => <BriskoAIButton />;
const renderNothing = () => null;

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
	const standardOptions = useBuildHeaderOptions({ withStickyOverviewHeader, withoutBackButton });
	const logoOptions = useBuildBriskoLogoHeaderOptions();
	const height = useHeaderHeight();
	const { setHeaderHeight } = useTessalineContext();

	useLayoutEffect(() => setHeaderHeight(height), [setHeaderHeight, height]);

	// Setting options rerenders every header of the stack, so they should change as rarely as possible.
	const renderLeading = useHeaderSlot(leading);
	const renderAction = useHeaderSlot(action);
	const hasTitleComponent = headerTitle !== undefined && typeof headerTitle !== "string";
	const renderTitle = useHeaderSlot(hasTitleComponent ? headerTitle : undefined);

	const headerLeft = leading && renderLeading;
	const titleOption = hasTitleComponent ? renderTitle : headerTitle || undefined;
	const renderDefaultAction = showBriskoAiIcon ? renderAssistantButton : renderNothing;
	const headerRight = action ? renderAction : renderDefaultAction;
	useLayoutEffect(() => {
		const options: HeaderOptions = withLogoHeader
			? { ...logoOptions }
			: { ...standardOptions, title, headerTitle: titleOption, headerRight };
		if (headerLeft) options.headerLeft = headerLeft;
		navigation.setOptions(options);
	}, [
		navigation,
		withLogoHeader,
		logoOptions,
		standardOptions,
		title,
		headerLeft,
		titleOption,
		headerRight,
	]);
	return <HeaderStatusBar />;
}

/** A separate component, so that the screen isn't rerendered when the assistant opens. */
function HeaderStatusBar() {
	const isBelowChat = useIsTextChatOpen();
	const isOnSheet = useIsOnSheet();
	return <StatusBar barStyle={isBelowChat || isOnSheet ? "light-content" : "dark-content"} />;
}
