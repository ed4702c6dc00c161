import { type PropsWithChildren, startTransition, useCallback, useMemo, useState } from "react";
import { useIntl } from "react-intl";
import { alerts } from "@/platform/alerts";
import { Masked } from "@/platform/screenSharing";
import { useAccountContext } from "@/providers/Account";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import {
	ScreenReaderContext,
	SensitiveContext,
	TessalineContext,
	type TessalineContextValue,
	tessalineContextDefaultValues,
	useIsScreenReaderEnabled,
} from "@/tessaline";
import { convertDateFormat, convertTimeFormat } from "@/utils/format";
import { recordError } from "@/utils/logging";
import { getFloatSeparators } from "./getFloatSeparators";

/** Provides the design system with the business's formats, the language and the connection state. */
export function TessalineProvider({ children }: PropsWithChildren) {
	const { locale } = useIntl();
	const isOnline = useIsDeviceOnline();
	const isScreenReaderEnabled = useIsScreenReaderEnabled();
	const { timezone, dateFormat, timeFormat, currencySymbol } = useAccountContext().account;
	const [headerHeight, updateHeaderHeight] = useState(0);
	// Updated as a transition: all forms and menus read this value, but none is visible before the screen that sets it.
	const setHeaderHeight = useCallback(
		(height: number) => startTransition(() => updateHeaderHeight(height)),
		[],
	);

	const value = useMemo<TessalineContextValue>(
		() => ({
			...tessalineContextDefaultValues,
			floatSeparators: getFloatSeparators(locale),
			locale,
			dateFormat: convertDateFormat(dateFormat, locale),
			timeFormat: convertTimeFormat(timeFormat),
			timeZone: timezone.name,
			isOnline,
			onLogError: (error) => recordError(error),
			currencySymbol: currencySymbol || "$",
			headerHeight,
			setHeaderHeight,
			showAlert: alerts.alert,
		}),
		[
			locale,
			dateFormat,
			timeFormat,
			timezone.name,
			isOnline,
			currencySymbol,
			headerHeight,
			setHeaderHeight,
		],
	);
	return (
		<TessalineContext value={value}>
			<ScreenReaderContext value={isScreenReaderEnabled}>
				<SensitiveContext value={Masked}>{children}</SensitiveContext>
			</ScreenReaderContext>
		</TessalineContext>
	);
}
