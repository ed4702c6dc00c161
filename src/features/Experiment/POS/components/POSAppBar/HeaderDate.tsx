import { format } from "date-fns/format";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { getLocale } from "@/hooks/useAccountFormats";
import { Text } from "@/tessaline";

export const FORMAT = "EEEE, MMMM do";
const SPANISH_FORMAT = "EEEE, d 'de' MMMM";

/** Today by the phone's own calendar. */
export function HeaderDate() {
	const { locale } = useIntl();
	const pattern = locale === "es" ? SPANISH_FORMAT : FORMAT;
	return (
		<View testID="pos-appbar-header-date">
			<Text variation="textSecondary" level="textSupporting">
				{format(new Date(), pattern, { locale: getLocale(locale) })}
			</Text>
		</View>
	);
}
