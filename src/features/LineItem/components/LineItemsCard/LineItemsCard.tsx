import { memo } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { LabeledAmount } from "@/components/LabeledAmount";
import { LimitedItemsList } from "@/components/LimitedItemsList";
import { useAuthorize } from "@/providers/Authorization";
import { ActionItem, buildThemedStyles, Card, Text } from "@/tessaline";
import { LineItemListElement } from "./LineItemListElement";
import { messages } from "./messages";
import type { CardLineItem, ProgressScheduleData } from "./types";

interface LineItemsCardProps<Item extends CardLineItem = CardLineItem> {
	/** Defaults to "Line items". */
	title?: string;
	lineItems?: readonly Item[];
	subtotal?: number | null;
	canEdit?: boolean;
	hideAddButton?: boolean;
	progressScheduleData?: ProgressScheduleData;
	handleOnEditLineItemPress?: (item: Item) => void;
	handleOnAddLineItemPress?: () => void;
	emptyMessage?: string;
	/** Why the form field that holds the lines is invalid. */
	error?: string;
}

const none: readonly never[] = [];

/** A work object's line items. Users who may not see prices see no amounts, and can't edit. */
function Lines<Item extends CardLineItem>({
	title,
	lineItems = none,
	subtotal,
	canEdit = true,
	hideAddButton = false,
	progressScheduleData,
	handleOnEditLineItemPress,
	handleOnAddLineItemPress,
	emptyMessage,
	error,
}: LineItemsCardProps<Item>) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { can } = useAuthorize();
	const canViewPricing = can("viewPricing");
	const mayEdit = canEdit && canViewPricing;
	const hasItems = lineItems.length > 0;
	const showsSubtotal = canViewPricing && subtotal !== undefined && subtotal !== null;
	const rows = lineItems.map((item) => ({
		...item,
		onPress:
			mayEdit && handleOnEditLineItemPress ? () => handleOnEditLineItemPress(item) : undefined,
	}));
	return (
		<View
			accessibilityLabel={formatMessage(messages.lineItemsCardA11YLabel)}
			importantForAccessibility="no"
		>
			<Card testID="lineItemsCard" error={error}>
				<ActionItem
					title={title ?? formatMessage(messages.lineItemsCardTitleA11YLabel)}
					actionIcon="add"
					onPress={mayEdit && !hideAddButton ? handleOnAddLineItemPress : undefined}
				/>
				{hasItems || emptyMessage || showsSubtotal ? (
					<View style={[styles.content, (hasItems || Boolean(emptyMessage)) && styles.close]}>
						{hasItems ? (
							<LimitedItemsList
								items={rows}
								keyExtractor={idOf}
								renderItem={LineItemListElement({ canViewPricing, progressScheduleData })}
							/>
						) : null}
						{!hasItems && emptyMessage ? (
							<View style={styles.empty}>
								<Text>{emptyMessage}</Text>
							</View>
						) : null}
						{showsSubtotal ? (
							<View style={(hasItems || Boolean(emptyMessage)) && styles.ruled}>
								<LabeledAmount
									label={formatMessage(messages.subtotal)}
									amount={subtotal}
									emphasis="strong"
									spacing="none"
								/>
							</View>
						) : null}
					</View>
				) : null}
			</Card>
		</View>
	);
}

const idOf = ({ id }: CardLineItem) => id;

export const LineItemsCard = memo(Lines) as typeof Lines;

const useStyles = buildThemedStyles((tokens) => ({
	content: { paddingHorizontal: tokens["space-base"], paddingBottom: tokens["space-small"] },
	// Moves what belongs to the title closer to it.
	close: { marginTop: -tokens["space-slim"] },
	empty: { paddingBottom: tokens["space-slim"] },
	ruled: {
		paddingTop: tokens["space-slim"],
		borderTopWidth: tokens["border-base"],
		borderTopColor: tokens["color-border"],
	},
}));
