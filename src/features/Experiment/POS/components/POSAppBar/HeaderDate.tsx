import { useIntl } from "react-intl";
import { View } from "react-native";
import { getLocale } from "@/hooks/useAccountFormats";
import { useToday } from "@/providers/Account";
import { Text } from "@/tessaline";
import { formatDay } from "@/utils/format";

export const FORMAT = "EEEE, MMMM do";

/** Today by the phone's own calendar. */
export function HeaderDate() {
	const { locale } = useIntl();
	// Rerenders on a new day.
	useToday();
	return (
		<View testID="pos-appbar-header-date">
			<Text variation="textSecondary" level="textSupporting">
				{formatDay(new Date(), FORMAT, getLocale(locale))}
			</Text>
		</View>
	);
}
