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
	/** Applied last, and so override all other options. */
	overrides?: HeaderOptions;
	/** The screen starts with an overview that belongs to its header. So far, such a header looks like all others. */
	withStickyOverviewHeader?: boolean;
	/** For the first screen of a tab, and for screens that must not be left by going back. */
	withoutBackButton?: boolean;
}

const renderNothing = () => null;

/** The initial options of every stack, so that a title never jumps into place. */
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
			...(withoutBackButton && { headerLeft: renderNothing }),
			...overrides,
		}),
		[overrides, withoutBackButton],
	);

/** For a modal screen. */
export function useBuildModalHeaderOptions({
	overrides,
	onClose,
	withStickyOverviewHeader,
}: Omit<HeaderOptionsInput, "withoutBackButton"> & { onClose?: () => void }): HeaderOptions {
	const allOverrides = useMemo(
		() => ({
			headerRight: () => <BriskoAIButton />,
			...overrides,
			headerLeft: () => <CloseModalButton onClose={onClose} />,
		}),
		[overrides, onClose],
	);
	return useBuildHeaderOptions({ overrides: allOverrides, withStickyOverviewHeader });
}

/** For a step of a wizard: the back button leads to the previous step, or calls `onBack`. */
export function useBuildWizardModalHeaderOptions({
	overrides,
	onBack,
}: {
	overrides?: HeaderOptions;
	onBack?: () => void;
}): HeaderOptions {
	const allOverrides = useMemo(
		() => ({
			headerLeft: () => <BackButton color={tokens["color-heading"]} onBack={onBack} />,
			...overrides,
		}),
		[overrides, onBack],
	);
	return useBuildHeaderOptions({ overrides: allOverrides });
}

const logoHeader = (headerTitle: () => React.JSX.Element): HeaderOptions => ({
	...standardHeader,
	headerTitle,
	headerTitleAlign: "center",
});
const darkLogo = logoHeader(() => <LogoHeaderDark />);
const lightLogo: HeaderOptions = {
	...logoHeader(() => <LogoHeaderLight />),
	headerLeft: renderNothing,
	headerStyle: { backgroundColor: tokens["color-blue"] },
};

export const useBuildBriskoLogoHeaderOptions = (): HeaderOptions => darkLogo;
export const useBuildDarkBriskoLogoHeaderOptions = (): HeaderOptions => lightLogo;
