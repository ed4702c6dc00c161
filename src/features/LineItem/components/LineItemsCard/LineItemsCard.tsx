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
	/** Why the form's field for the line items is invalid. */
	error?: string;
}

const noLineItems: readonly never[] = [];
const getId = ({ id }: CardLineItem) => id;

/** A work object's line items. Users who may not see prices see no amounts, and can't edit. */
function LineItemsCardContent<Item extends CardLineItem>({
	title,
	lineItems = noLineItems,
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
	const canEditItems = canEdit && canViewPricing;
	const hasItems = lineItems.length > 0;
	const hasItemsOrMessage = hasItems || Boolean(emptyMessage);
	const showsSubtotal = canViewPricing && subtotal !== undefined && subtotal !== null;
	const rows = lineItems.map((item) => ({
		...item,
		onPress:
			canEditItems && handleOnEditLineItemPress ? () => handleOnEditLineItemPress(item) : undefined,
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
					onPress={canEditItems && !hideAddButton ? handleOnAddLineItemPress : undefined}
				/>
				{hasItemsOrMessage || showsSubtotal ? (
					<View style={[styles.content, hasItemsOrMessage && styles.closeToTitle]}>
						{hasItems ? (
							<LimitedItemsList
								items={rows}
								keyExtractor={getId}
								renderItem={LineItemListElement({ canViewPricing, progressScheduleData })}
							/>
						) : null}
						{!hasItems && emptyMessage ? (
							<View style={styles.emptyMessage}>
								<Text>{emptyMessage}</Text>
							</View>
						) : null}
						{showsSubtotal ? (
							<View style={hasItemsOrMessage && styles.subtotalBelowItems}>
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

export const LineItemsCard = memo(LineItemsCardContent) as typeof LineItemsCardContent;

const useStyles = buildThemedStyles((tokens) => ({
	content: { paddingHorizontal: tokens["space-base"], paddingBottom: tokens["space-small"] },
	closeToTitle: { marginTop: -tokens["space-slim"] },
	emptyMessage: { paddingBottom: tokens["space-slim"] },
	subtotalBelowItems: {
		paddingTop: tokens["space-slim"],
		borderTopWidth: tokens["border-base"],
		borderTopColor: tokens["color-border"],
	},
}));
