import { useIntl } from "react-intl";
import { View } from "react-native";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { CollectSignatureObjects } from "@/navigation/routes";
import { buildThemedStyles, Heading, Icon, Text } from "@/tessaline";
import { messages } from "./messages";

export interface SignatureInfoProps {
	signatureObject: CollectSignatureObjects;
	objectNumber?: number | string;
	/** In the account's currency. */
	cost?: number;
}

const kinds = {
	[CollectSignatureObjects.JOB]: "job",
	[CollectSignatureObjects.QUOTE]: "quote",
	[CollectSignatureObjects.INVOICE]: "invoice",
} as const;

/** The record that is being signed, and its total. */
export function SignatureInfo({ signatureObject, objectNumber, cost }: SignatureInfoProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();
	if (!objectNumber) return null;
	const kind = kinds[signatureObject];
	return (
		<View style={styles.info}>
			<Icon name={kind} />
			<View style={styles.texts}>
				<Text>{`${formatMessage(messages[kind])} #${objectNumber}`}</Text>
				<Heading level="title">{cost ? formatCurrency(cost) : " "}</Heading>
			</View>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	info: { flexDirection: "row" },
	texts: { marginLeft: tokens["space-small"], gap: tokens["space-smaller"] },
}));
