import type { NativeStackNavigationOptions } from "@react-navigation/native-stack";
import { useMemo } from "react";
import type { ViewStyle } from "react-native";
import { BackButton } from "@/components/BackButton";
import { CloseModalButton } from "@/components/CloseModalButton";
import { tokens } from "@/tessaline";
import { BriskoAIButton } from "./BriskoAIButton";
import { HeaderBackArrow } from "./HeaderBackArrow";
import { LogoHeaderDark, LogoHeaderLight } from "./LogoHeader";
import { ScreenHeader } from "./ScreenHeader";

export interface HeaderOptions extends NativeStackNavigationOptions {
	headerBackTestID?: string;
	headerLeftContainerStyle?: ViewStyle;
	headerRightContainerStyle?: ViewStyle;
}

interface HeaderOptionsInput {
	/** Applied last: any option given here wins. */
	overrides?: HeaderOptions;
	/** The screen begins with an overview that belongs to its header. */
	withStickyOverviewHeader?: boolean;
	/** For the first screen of a tab, and for screens that must not be left by going back. */
	withoutBackButton?: boolean;
}

const nothing = () => null;

/** What every stack starts from, so that a title never jumps in from another place. */
export const standardHeader: HeaderOptions = {
	title: "",
	header: (props) => <ScreenHeader {...props} />,
	headerLeft: ({ canGoBack }) => (canGoBack ? <HeaderBackArrow /> : null),
};

export const useBuildHeaderOptions = ({
	overrides,
	withoutBackButton = false,
}: HeaderOptionsInput): HeaderOptions =>
	useMemo(
		() => ({
			...standardHeader,
			...(withoutBackButton && { headerLeft: nothing }),
			...overrides,
		}),
		[overrides, withoutBackButton],
	);

/** For a screen that lies above the others until it is closed. */
export function useBuildModalHeaderOptions({
	overrides,
	onClose,
	withStickyOverviewHeader,
}: Omit<HeaderOptionsInput, "withoutBackButton"> & { onClose?: () => void }): HeaderOptions {
	const all = useMemo(
		() => ({
			headerRight: () => <BriskoAIButton />,
			...overrides,
			headerLeft: () => <CloseModalButton onClose={onClose} />,
		}),
		[overrides, onClose],
	);
	return useBuildHeaderOptions({ overrides: all, withStickyOverviewHeader });
}

/** For a step of a wizard: back to the step before it, or where `onBack` says. */
export function useBuildWizardModalHeaderOptions({
	overrides,
	onBack,
}: {
	overrides?: HeaderOptions;
	onBack?: () => void;
}): HeaderOptions {
	const all = useMemo(
		() => ({
			headerLeft: () => <BackButton color={tokens["color-heading"]} onBack={onBack} />,
			...overrides,
		}),
		[overrides, onBack],
	);
	return useBuildHeaderOptions({ overrides: all });
}

const logoHeader = (headerTitle: () => React.JSX.Element): HeaderOptions => ({
	...standardHeader,
	headerTitle,
	headerTitleAlign: "center",
});
const darkLogo = logoHeader(() => <LogoHeaderDark />);
const lightLogo: HeaderOptions = {
	...logoHeader(() => <LogoHeaderLight />),
	headerLeft: nothing,
	headerStyle: { backgroundColor: tokens["color-blue"] },
};

export const useBuildBriskoLogoHeaderOptions = (): HeaderOptions => darkLogo;
export const useBuildDarkBriskoLogoHeaderOptions = (): HeaderOptions => lightLogo;
