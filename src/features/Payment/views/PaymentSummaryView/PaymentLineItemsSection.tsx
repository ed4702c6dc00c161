import { memo, useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { LimitedItemsList } from "@/components/LimitedItemsList";
import type { Invoice } from "@/features/Invoice";
import type { Quote } from "@/features/Quote";
import { useCurrencyFormat, useUnitPriceFormat } from "@/hooks/useAccountFormats";
import { buildThemedStyles, Heading, Icon, PressableRow, Text } from "@/tessaline";
import { messages } from "./messages";

interface PaymentLineItemsSectionProps {
	invoiceData?: Invoice;
	quoteData?: Quote;
}
type LineItem = (Invoice | Quote)["lineItems"]["nodes"][number];
type ClientViewOptions = (Invoice | Quote)["clientViewOptions"];

const getKey = ({ id }: LineItem) => id;

/** The line items, as far as the business shows them to its clients. */
export function PaymentLineItemsSection({ invoiceData, quoteData }: PaymentLineItemsSectionProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const workObject = invoiceData ?? quoteData;
	const lineItems: readonly LineItem[] = workObject?.lineItems.nodes ?? [];
	if (!lineItems.length) return null;
	return (
		<View style={styles.band}>
			<Heading level="subHeading">{formatMessage(messages.sectionTitle)}</Heading>
			<LimitedItemsList
				items={lineItems}
				maxItems={Number.POSITIVE_INFINITY}
				keyExtractor={getKey}
				renderItem={(line, index) => (
					<LineItemRow
						line={line}
						options={workObject?.clientViewOptions ?? null}
						isLast={index === lineItems.length - 1}
					/>
				)}
			/>
		</View>
	);
}

/** Memoised, since there may be a thousand rows. A folded one renders no details. */
const LineItemRow = memo(function LineItemRow({
	line,
	options,
	isLast,
}: {
	line: LineItem;
	options: ClientViewOptions;
	isLast: boolean;
}) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();
	const formatPrice = useUnitPriceFormat();
	const [isOpen, setIsOpen] = useState(false);
	const { name, description, cost, unitPrice, quantity } = line;
	const detailTexts: string[] = [];
	if (description?.trim()) detailTexts.push(description);
	if (options?.showLineItemUnitCosts && unitPrice != null)
		detailTexts.push(formatMessage(messages.unitPriceLabel, { unitPrice: formatPrice(unitPrice) }));
	if (options?.showLineItemQty && quantity != null)
		detailTexts.push(formatMessage(messages.quantityLabel, { quantity: String(quantity) }));
	const hasNoDetails = detailTexts.length === 0;
	return (
		<View style={!isLast && styles.line}>
			<PressableRow
				style={styles.header}
				disabled={hasNoDetails}
				accessibilityState={{ expanded: isOpen }}
				onPress={() => setIsOpen(!isOpen)}
			>
				<View style={styles.name}>
					<Text emphasis="strong">{name}</Text>
					{options?.showLineItemTotalCosts && cost != null ? (
						<Text>{formatCurrency(cost)}</Text>
					) : null}
				</View>
				{hasNoDetails ? null : <Icon name={isOpen ? "arrowUp" : "arrowDown"} color="grey" />}
			</PressableRow>
			{isOpen ? (
				<View style={styles.content}>
					{detailTexts.map((text) => (
						<Text key={text} variation="subdued">
							{text}
						</Text>
					))}
				</View>
			) : null}
		</View>
	);
});

const useStyles = buildThemedStyles((tokens) => ({
	band: {
		paddingHorizontal: tokens["space-base"],
		paddingTop: tokens["space-base"],
		backgroundColor: tokens["color-surface"],
	},
	line: { borderBottomWidth: tokens["border-base"], borderBottomColor: tokens["color-border"] },
	header: {
		flexDirection: "row",
		alignItems: "center",
		minHeight: 56,
		paddingVertical: tokens["space-small"],
		gap: tokens["space-small"],
	},
	name: { flex: 1 },
	content: { gap: tokens["space-smaller"], paddingBottom: tokens["space-slim"] },
}));
