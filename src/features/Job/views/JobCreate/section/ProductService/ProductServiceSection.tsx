/*
 * Shows a job's line items, their subtotal and, where it applies, a financing offer. The items are
 * read from the form state, and the subtotal derived from them feeds both the total and the
 * financing check. Adding or editing an item opens another route, which gets the functions that
 * write the result back. Nothing of this is rendered without the permission to view prices.
 */
import { memo, useMemo } from "react";
import { useIntl } from "react-intl";
import { ContentSection } from "@/components/ContentSection";
import { LabeledAmount, LabeledAmountGroup } from "@/components/LabeledAmount";
import { isEligibleForWisetackFinancing, WiseTackFinanced } from "@/components/WiseTackFinanced";
import { LineItemsCard, LineItemUpsertEnum, useUnsavedLineItems } from "@/features/LineItem";
import {
	JOB_CREATE_LINE_ITEM_UPSERT_ROUTE,
	LINE_ITEM_SELECTOR_ROUTE,
	open,
} from "@/navigation/routes";
import { useAuthorize } from "@/providers/Authorization";
import { Card } from "@/tessaline";
import type { ConsumerFinancing } from "../../components/Scheduling";
import { type JobLineItem, useWatchJob } from "../../formState";
import { getSubtotal } from "../../getSubtotal";
import { messages } from "./messages";

function useLineItemNavigation() {
	const { formatMessage } = useIntl();
	const { setLineItems, handleSelection } = useUnsavedLineItems();
	// Memoised so that the card gets the same callbacks as long as the functions they use stay the
	// same.
	return useMemo(
		() => ({
			// The selector is told which route comes after a selection. setLineItems travels along
			// in that route's parameters, so the later screen can write to this form.
			addLineItem: () =>
				open(LINE_ITEM_SELECTOR_ROUTE, {
					handleSelection,
					multiSelect: { addButtonText: formatMessage(messages.addToJob) },
					postSelectRoute: JOB_CREATE_LINE_ITEM_UPSERT_ROUTE,
					postSelectRouteParams: { setLineItems },
				}),
			// Skips the selector and opens the same upsert route directly, with the item to edit.
			editLineItem: (lineItem: JobLineItem) =>
				open(JOB_CREATE_LINE_ITEM_UPSERT_ROUTE, {
					lineItem,
					lineItemUpsertType: LineItemUpsertEnum.Edit,
					setLineItems,
				}),
		}),
		[formatMessage, setLineItems, handleSelection],
	);
}

interface ProductServiceSectionProps {
	/**
	 * If it is absent, an eligible job still shows the offer, as not financed.
	 */
	consumerFinancing?: ConsumerFinancing;
}

/** The line items with their prices. Only for users who may see prices. */
export const ProductServiceSection = memo(function ProductServiceSection(
	props: ProductServiceSectionProps,
) {
	// Checked in a component of its own, so that the hooks in LineItems, with their watch on the
	// form, run only for users with the permission.
	const canViewPricing = useAuthorize().can("viewPricing");
	return canViewPricing ? <LineItems {...props} /> : null;
});

function LineItems({ consumerFinancing }: ProductServiceSectionProps) {
	const { formatMessage } = useIntl();
	const canViewFinancing = useAuthorize().can("viewWisetack");
	const { addLineItem, editLineItem } = useLineItemNavigation();
	const [formLineItems, client] = useWatchJob({ name: ["lineItems", "selectedClient"] });
	// A bare fallback would create a new array on each render, which would defeat the memo of the
	// subtotal and change the card's prop every time.
	const lineItems = useMemo(() => formLineItems ?? [], [formLineItems]);
	const subtotal = useMemo(() => getSubtotal(lineItems), [lineItems]);
	// Depends on the permission, the current subtotal and whether the client is a company, so the
	// offer can come and go as items are edited. There may be no client yet.
	const isWisetackEligible =
		canViewFinancing && isEligibleForWisetackFinancing(subtotal, client?.isCompany);
	return (
		<ContentSection
			title={formatMessage(messages.productServiceSection)}
			includeTopSpacing={false}
			contentSpacing="none"
		>
			<LineItemsCard
				lineItems={lineItems}
				handleOnAddLineItemPress={addLineItem}
				handleOnEditLineItemPress={editLineItem}
			/>
			<Card>
				<LabeledAmountGroup hasTotal isLast>
					<LabeledAmount
						label={formatMessage(messages.subtotalLabel)}
						amount={subtotal}
						emphasis="strong"
					/>
				</LabeledAmountGroup>
			</Card>
			{isWisetackEligible ? (
				<WiseTackFinanced
					isFinanced={Boolean(consumerFinancing?.isFinanced)}
					approvedLoanAmount={consumerFinancing?.approvedLoanAmount}
					totalAmount={subtotal}
					depositAmount={0}
				/>
			) : null}
		</ContentSection>
	);
}
