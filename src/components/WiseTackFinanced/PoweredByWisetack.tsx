import { type MessageDescriptor, useIntl } from "react-intl";
import { View } from "react-native";
import { buildThemedStyles, Text, Typography } from "@/tessaline";
import { messages } from "./messages";

/** The lender's logo. */
export function PoweredByWisetack({
	label = messages.financingVia,
}: {
	label?: MessageDescriptor;
}) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	return (
		<View>
			<Text level="textSupporting" variation="subdued" align="end">
				{formatMessage(label)}
			</Text>
			<View style={styles.logo}>
				<Typography
					fontFamily="display"
					fontWeight="extraBold"
					size="large"
					lineHeight="tight"
					align="end"
					color="heading"
					allowFontScaling={false}
					selectable={false}
				>
					wisetack
				</Typography>
			</View>
		</View>
	);
}

const useStyles = buildThemedStyles(() => ({
	logo: { width: 116, height: 20, alignSelf: "flex-end", justifyContent: "center" },
}));
