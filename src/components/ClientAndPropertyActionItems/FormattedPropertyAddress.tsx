import { useIntl } from "react-intl";
import { View } from "react-native";
import { buildThemedStyles, PressableRow, StatusLabel, Text } from "@/tessaline";
import { formattedAddress, type PostalAddress } from "@/utils/format";
import { messages } from "./messages";

export interface FormattedPropertyAddressProps {
	address?: (Omit<PostalAddress, "street1" | "street2"> & { street?: string | null }) | null;
	billing: boolean;
	name?: string | null;
	onPress?: () => void;
}

export function FormattedPropertyAddress({
	address,
	billing,
	name,
	onPress,
}: FormattedPropertyAddressProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const text = formattedAddress({ ...address, street1: address?.street, street2: undefined });
	const content = (
		<>
			{billing ? (
				<View style={styles.billing}>
					<StatusLabel
						text={formatMessage(messages.billingProperty)}
						status="informative"
						alignment="start"
					/>
				</View>
			) : null}
			{name ? <Text emphasis="strong">{name}</Text> : null}
			<Text>{text}</Text>
		</>
	);
	return onPress ? (
		<PressableRow
			accessibilityRole="link"
			onPress={onPress}
			accessibilityLabel={[name, text].filter(Boolean).join(", ")}
			observability-label="ADDRESS"
		>
			{content}
		</PressableRow>
	) : (
		<View>{content}</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	billing: { marginTop: tokens["space-small"] },
}));
