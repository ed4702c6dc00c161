import { useMemo } from "react";
import { useIntl } from "react-intl";
import type { ListItemProps } from "@/components/List";
import { renderSecondaryContent } from "@/features/WorkList";
import { formattedAddressInArray } from "@/utils/format";
import { messages } from "./messages";
import type { ListedProperty } from "./usePropertySearch";

const NOTHING = "-";
const join = (...parts: (string | null | undefined)[]) =>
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
				const [street1, street2, place] = formattedAddressInArray(address);
				const street = join(street1, street2);
				return {
					id,
					primaryText: name || street || NOTHING,
					content: {
						data: { secondaryText: (name ? join(street, place) : place) || NOTHING },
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
