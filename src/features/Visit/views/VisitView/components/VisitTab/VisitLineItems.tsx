import { useIntl } from "react-intl";
import { View } from "react-native";
import {
	type EditableLineItem,
	LineItemsCard,
	LineItemUpsertEnum,
	newestLineItem,
} from "@/features/LineItem";
import { BillingStrategy } from "@/graphql/enums";
import { screenTarget, useLiveScreens } from "@/hooks/useLiveScreens";
import {
	LINE_ITEM_SELECTOR_ROUTE,
	open,
	VISIT_EDIT_LINE_ITEM_UPSERT_ROUTE,
} from "@/navigation/routes";
import { buildThemedStyles, Text } from "@/tessaline";
import { useVisitPermissions, type Visit } from "../../../../hooks";
import { messages } from "./messages";

/** The reason why the line items can't be changed here, if there is one. */
function lockOf({ job }: Visit) {
	if (job?.quote?.consumerFinancing?.isFinanced) return messages.wisetackChangeMessage;
	const hasFixedPrice = job?.billingType === BillingStrategy.FIXED_PRICE;
	return job?.jobType === "RECURRING" && hasFixedPrice
		? messages.fixedPriceChangeMessage
		: undefined;
}

export function VisitLineItems({ visit }: { visit: Visit }) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { canEditJobs } = useVisitPermissions();
	const lock = lockOf(visit);
	const warning =
		visit.job?.jobType === "RECURRING"
			? messages.recurringVisitBasedWarning
			: messages.oneOffLineItemsWarning;
	const warnings = visit.invoice ? [warning, messages.invoicedWarning] : [warning];
	const params = {
		visitId: visit.id,
		bannerWarning: warnings.map((one) => formatMessage(one)).join(". "),
	};
	const { editLineItem } = useLiveScreens({
		editLineItem: (lineItem: EditableLineItem) =>
			screenTarget(VISIT_EDIT_LINE_ITEM_UPSERT_ROUTE, {
				...params,
				lineItem: newestLineItem(visit.lineItems.nodes, lineItem),
				lineItemUpsertType: LineItemUpsertEnum.Edit,
			}),
	});
	return (
		<View>
			<LineItemsCard
				title={formatMessage(messages.productServiceSectionHeading)}
				lineItems={visit.lineItems.nodes}
				canEdit={canEditJobs && !lock}
				handleOnAddLineItemPress={() =>
					open(LINE_ITEM_SELECTOR_ROUTE, {
						postSelectRoute: VISIT_EDIT_LINE_ITEM_UPSERT_ROUTE,
						postSelectRouteParams: params,
					})
				}
				handleOnEditLineItemPress={editLineItem}
			/>
			{canEditJobs && lock ? (
				<View style={styles.lock}>
					<Text level="textSupporting" variation="subdued">
						{formatMessage(lock)}
					</Text>
				</View>
			) : null}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	/** The notice has the same background as the line items that it is about. */
	lock: {
		paddingHorizontal: tokens["space-base"],
		paddingBottom: tokens["space-base"],
		backgroundColor: tokens["color-surface"],
	},
}));
