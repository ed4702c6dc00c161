import { memo, useMemo } from "react";
import { useFormContext } from "react-hook-form";
import { useIntl } from "react-intl";
import { ContentSection } from "@/components/ContentSection";
import { LabeledAmount, LabeledAmountGroup } from "@/components/LabeledAmount";
import { isEligibleForWisetackFinancing, WiseTackFinanced } from "@/components/WiseTackFinanced";
import {
	LineItemsCard,
	LineItemUpsertEnum,
	type PickedLineItem,
	type SetLineItems,
	type UnsavedLineItem,
} from "@/features/LineItem";
import {
	JOB_CREATE_LINE_ITEM_UPSERT_ROUTE,
	LINE_ITEM_SELECTOR_ROUTE,
	navigateBack,
	open,
} from "@/navigation/routes";
import { randomUUID } from "@/platform/uuid";
import { useAuthorize } from "@/providers/Authorization";
import { Card } from "@/tessaline";
import type { ConsumerFinancing } from "../../components/Scheduling";
import { type JobCreateFormState, type JobLineItem, useWatchJob } from "../../formState";
import { getSubtotal } from "../../getSubtotal";
import { messages } from "./messages";

/** Adds and changes lines. Each change begins with the list as it is by then, not as a screen opened with it. */
function useLineItemNavigation() {
	const { formatMessage } = useIntl();
	const { getValues, setValue } = useFormContext<JobCreateFormState>();
	return useMemo(() => {
		const setLineItems: SetLineItems<UnsavedLineItem> = (change) =>
			setValue("lineItems", change(getValues("lineItems") as UnsavedLineItem[]) as JobLineItem[], {
				shouldDirty: true,
			});
		/** Several products are added as they are; a single one goes through the line's form first. */
		const handleSelection = (selected: PickedLineItem | PickedLineItem[]) => {
			if (!Array.isArray(selected) || selected.length < 2) return undefined;
			const added = selected.map((item) => ({ ...item, id: randomUUID() }));
			setLineItems((current) => [...current, ...added]);
			navigateBack();
			return Promise.resolve();
		};
		return {
			add: () =>
				open(LINE_ITEM_SELECTOR_ROUTE, {
					handleSelection,
					multiSelect: { addButtonText: formatMessage(messages.addToJob) },
					postSelectRoute: JOB_CREATE_LINE_ITEM_UPSERT_ROUTE,
					postSelectRouteParams: { setLineItems },
				}),
			edit: (lineItem: JobLineItem) =>
				open(JOB_CREATE_LINE_ITEM_UPSERT_ROUTE, {
					lineItem,
					lineItemUpsertType: LineItemUpsertEnum.Edit,
					setLineItems,
				}),
		};
	}, [formatMessage, getValues, setValue]);
}

interface ProductServiceSectionProps {
	consumerFinancing?: ConsumerFinancing;
}

/** What is done, and what it costs; only for those who may see prices. */
export const ProductServiceSection = memo(function ProductServiceSection(
	props: ProductServiceSectionProps,
) {
	const canViewPricing = useAuthorize().can("viewPricing");
	return canViewPricing ? <Lines {...props} /> : null;
});

function Lines({ consumerFinancing }: ProductServiceSectionProps) {
	const { formatMessage } = useIntl();
	const canOfferLoan = useAuthorize().can("viewWisetack");
	const { add, edit } = useLineItemNavigation();
	const [held, client] = useWatchJob({ name: ["lineItems", "selectedClient"] });
	const lineItems = useMemo(() => held ?? [], [held]);
	const subtotal = useMemo(() => getSubtotal(lineItems), [lineItems]);
	const isEligible = canOfferLoan && isEligibleForWisetackFinancing(subtotal, client?.isCompany);
	return (
		<ContentSection
			title={formatMessage(messages.productServiceSection)}
			includeTopSpacing={false}
			contentSpacing="none"
		>
			<LineItemsCard
				lineItems={lineItems}
				handleOnAddLineItemPress={add}
				handleOnEditLineItemPress={edit}
			/>
			<Card>
				<LabeledAmountGroup hasTotal>
					<LabeledAmount
						label={formatMessage(messages.subtotalLabel)}
						amount={subtotal}
						emphasis="strong"
					/>
				</LabeledAmountGroup>
			</Card>
			{isEligible ? (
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
