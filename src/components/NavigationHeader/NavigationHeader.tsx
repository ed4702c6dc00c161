import { useHeaderHeight } from "@react-navigation/elements";
import { useNavigation } from "@react-navigation/native";
import { type ComponentType, isValidElement, type ReactElement, useLayoutEffect } from "react";
import { StatusBar } from "react-native";
import { useTessalineContext } from "@/tessaline";
import { BriskoAIButton } from "./BriskoAIButton";
import {
	type HeaderOptions,
	useBuildBriskoLogoHeaderOptions,
	useBuildHeaderOptions,
} from "./useBuildHeaderOptions";

type Slot = ReactElement | ComponentType;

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

const draw = (slot: Slot) => {
	if (isValidElement(slot)) return slot;
	const Component = slot as ComponentType;
	return <Component />;
};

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
	useLayoutEffect(() => {
		const left = leading && { headerLeft: () => draw(leading) };
		const own: HeaderOptions = {
			...standard,
			title,
			...left,
			...(headerTitle && {
				headerTitle: typeof headerTitle === "string" ? headerTitle : () => draw(headerTitle),
			}),
			headerRight: () => (action ? draw(action) : showBriskoAiIcon && <BriskoAIButton />),
		};
		navigation.setOptions(withLogoHeader ? { ...logo, ...left } : own);
	});
	return <StatusBar barStyle="dark-content" />;
}
