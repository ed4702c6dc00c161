import type { NativeStackNavigationOptions } from "@react-navigation/native-stack";
import { useMemo } from "react";
import { HeaderBackArrow } from "./BackButton";
import { ScreenHeader } from "./ScreenHeader";

export interface HeaderOptionsInput {
	/** Applied last: any option given here wins. */
	overrides?: NativeStackNavigationOptions;
	withStickyOverviewHeader?: boolean;
	/** For the first screen of a tab, and for screens that must not be left by going back. */
	withoutBackButton?: boolean;
}

/** What every stack starts from, so that a title never jumps in from another place. */
export const standardHeader: NativeStackNavigationOptions = {
	title: "",
	header: (props) => <ScreenHeader {...props} />,
	headerLeft: ({ canGoBack }) => (canGoBack ? <HeaderBackArrow /> : null),
};

export function useBuildHeaderOptions({
	overrides,
	withoutBackButton = false,
}: HeaderOptionsInput): NativeStackNavigationOptions {
	return useMemo(
		() => ({
			...standardHeader,
			...(withoutBackButton && { headerLeft: () => null }),
			...overrides,
		}),
		[overrides, withoutBackButton],
	);
}
