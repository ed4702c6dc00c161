import { useMemo } from "react";
import { useIntl } from "react-intl";
import type { ListItemProps } from "@/components/List";
import {
	getNavigationTypeForWorkObject,
	getWorkAmount,
	getWorkDate,
	getWorkObjectListItem,
	joinSecondaryTextArray,
} from "@/features/WorkList";
import { useCurrencySymbol, useTimezoneAndCurrencyData } from "@/hooks/useAccountFormats";
import { useTovelNavigation } from "@/navigation/routes";
import { useAuthorize } from "@/providers/Authorization";
import { recordError } from "@/utils/logging";
import { canSeeWorkOfType } from "./WorkListChipsFilter";
import {
	buildWorkObjectDetails,
	type ClientWorkObject,
	type WorkObjectDetails,
} from "./workObjectDetails";

/** The list's rows for a client's work, as far as the user may see it. */
export function useWorkRows(workObjects: readonly ClientWorkObject[] | undefined): ListItemProps[] {
	const { formatMessage, locale } = useIntl();
	const { timeZone } = useTimezoneAndCurrencyData();
	const currencySymbol = useCurrencySymbol();
	const { can } = useAuthorize();
	const canSeePrices = can("viewPricing");
	const openObject = useTovelNavigation();
	return useMemo(() => {
		function getSecondaryText(workObject: ClientWorkObject, details: WorkObjectDetails): string {
			const { total, balance, propertyText } = details;
			const date = getWorkDate(workObject, timeZone, formatMessage, locale);
			const amount =
				canSeePrices && total
					? getWorkAmount({ amount: total, balance, currencySymbol, formatMessage })
					: undefined;
			return joinSecondaryTextArray([date, amount, propertyText]);
		}
		function buildRow(workObject: ClientWorkObject): ListItemProps | undefined {
			const { __typename: type, id } = workObject;
			const details = buildWorkObjectDetails(workObject, formatMessage);
			const navigationType = getNavigationTypeForWorkObject(type);
			if (!details || !navigationType) {
				recordError(`Error: Unexpected List workObject typename: ${type}`);
				// No row: without a text, it would look broken.
				return undefined;
			}
			if (!canSeeWorkOfType(type, can)) return undefined;
			return getWorkObjectListItem({
				id,
				type,
				status: details.status,
				primaryText: details.primaryText,
				secondaryText: () => getSecondaryText(workObject, details),
				formatMessage,
				navigationHandler: () => openObject(id, navigationType),
			});
		}
		return (workObjects ?? []).map(buildRow).filter((row) => row !== undefined);
	}, [workObjects, formatMessage, locale, timeZone, currencySymbol, canSeePrices, can, openObject]);
}
