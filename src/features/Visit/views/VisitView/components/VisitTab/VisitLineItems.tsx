import { useIntl } from "react-intl";
import { View } from "react-native";
import {
	type EditableLineItem,
	LineItemsCard,
	LineItemUpsertEnum,
	newestLineItem,
} from "@/features/LineItem";
import { BillingStrategy } from "@/graphql/enums";
import { screenTarget, useScreensWithCurrentData } from "@/hooks/useScreensWithCurrentData";
import {
	LINE_ITEM_SELECTOR_ROUTE,
	open,
	VISIT_EDIT_LINE_ITEM_UPSERT_ROUTE,
} from "@/navigation/routes";
import { buildThemedStyles, Text } from "@/tessaline";
import { useVisitPermissions, type Visit } from "../../../../hooks";
import { messages } from "./messages";

/** The reason why the line items can't be changed here, if there is one. */
function getLockReason({ job }: Visit) {
	if (job?.quote?.consumerFinancing?.isFinanced) return messages.wisetackChangeMessage;
	const hasFixedPrice = job?.billingType === BillingStrategy.FIXED_PRICE;
	if (job?.jobType === "RECURRING" && hasFixedPrice) return messages.fixedPriceChangeMessage;
	return undefined;
}

export function VisitLineItems({ visit }: { visit: Visit }) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { canEditJobs } = useVisitPermissions();
	const lockReason = getLockReason(visit);
	const jobWarning =
		visit.job?.jobType === "RECURRING"
			? messages.recurringVisitBasedWarning
			: messages.oneOffLineItemsWarning;
	const warnings = visit.invoice ? [jobWarning, messages.invoicedWarning] : [jobWarning];
	const lineItemParams = {
		visitId: visit.id,
		bannerWarning: warnings.map((warning) => formatMessage(warning)).join(". "),
	};
	const { editLineItem } = useScreensWithCurrentData({
		editLineItem: (lineItem: EditableLineItem) =>
			screenTarget(VISIT_EDIT_LINE_ITEM_UPSERT_ROUTE, {
				...lineItemParams,
				lineItem: newestLineItem(visit.lineItems.nodes, lineItem),
				lineItemUpsertType: LineItemUpsertEnum.Edit,
			}),
	});
	return (
		<View>
			<LineItemsCard
				title={formatMessage(messages.productServiceSectionHeading)}
				lineItems={visit.lineItems.nodes}
				canEdit={canEditJobs && !lockReason}
				handleOnAddLineItemPress={() =>
					open(LINE_ITEM_SELECTOR_ROUTE, {
						postSelectRoute: VISIT_EDIT_LINE_ITEM_UPSERT_ROUTE,
						postSelectRouteParams: lineItemParams,
					})
				}
				handleOnEditLineItemPress={editLineItem}
			/>
			{canEditJobs && lockReason ? (
				<View style={styles.lockReason}>
					<Text level="textSupporting" variation="subdued">
						{formatMessage(lockReason)}
					</Text>
				</View>
			) : null}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	/** The notice has the same background as the line items that it is about. */
	lockReason: {
		paddingHorizontal: tokens["space-base"],
		paddingBottom: tokens["space-base"],
		backgroundColor: tokens["color-surface"],
	},
}));
