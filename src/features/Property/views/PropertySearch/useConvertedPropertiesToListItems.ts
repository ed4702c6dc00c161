import { useMemo } from "react";
import { useIntl } from "react-intl";
import type { ListItemProps } from "@/components/List";
import { renderSecondaryContent } from "@/features/WorkList";
import { formattedAddressInArray } from "@/utils/format";
import { messages } from "./messages";
import type { ListedProperty } from "./usePropertySearch";

const NO_TEXT = "-";
const joinTexts = (...parts: (string | null | undefined)[]) =>
	parts.filter((part) => part?.trim()).join(", ");

export function useConvertedPropertiesToListItems({
	properties,
	handleOnPress,
}: {
	properties: readonly ListedProperty[] | undefined;
	handleOnPress: (id: string) => void;
}): ListItemProps[] {
	const { formatMessage } = useIntl();
	return useMemo(
		() =>
			(properties ?? []).map(({ id, name, address, isBillingAddress }) => {
				const [street1, street2, city] = formattedAddressInArray(address);
				const street = joinTexts(street1, street2);
				// A name replaces the street in the first line.
				const secondaryText = name ? joinTexts(street, city) : city;
				return {
					id,
					primaryText: name || street || NO_TEXT,
					content: {
						data: { secondaryText: secondaryText || NO_TEXT },
						render: renderSecondaryContent,
					},
					lastColumn: isBillingAddress
						? { statusLabel: formatMessage(messages.billingAddress), statusType: "informative" }
						: undefined,
					onPress: () => handleOnPress(id),
				};
			}),
		[properties, handleOnPress, formatMessage],
	);
}
