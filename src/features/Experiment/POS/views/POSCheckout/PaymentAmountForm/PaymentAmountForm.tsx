/*
 * Holds the form of the first checkout step and turns it into the lines of the sale. The amount
 * display and the rows read and write the form through `FormProvider`, while `useServiceRows`
 * keeps its rows in line with the catalogue. Confirming checks the prices, then the amount, and
 * only then stores the values and lines in the wizard and moves on.
 */
import { useEffect, useState } from "react";
import { FormProvider, useForm } from "react-hook-form";
import { useIntl } from "react-intl";
import { View } from "react-native";
import {
	Button,
	buildThemedStyles,
	FormBody,
	Heading,
	KeyboardScrollView,
	Text,
	useAfterTyping,
} from "@/tessaline";
import { PosEvent, trackPosEvent } from "../../../utils/posEvents";
import type { CatalogueProduct } from "../useProductOrService";
import { type AmountFormValues, usePOSCheckoutWizard } from "../wizard";
import { AmountRequiredMessage } from "./AmountRequiredMessage";
import {
	createMissingRows,
	createSaleLines,
	findInvalidPriceFields,
	getSaleAmount,
} from "./amountForm";
import { LineItemList } from "./LineItemList";
import { messages } from "./messages";
import { SaleAmount } from "./SaleAmount";
import { useServiceRows } from "./useServiceRows";

interface Props {
	results: readonly CatalogueProduct[];
	isDemo: boolean;
}

/** The button confirms the amount by itself, so `FormBody` has nothing to submit. */
const submitNothing = async () => undefined;

/** What the client pays for: an amount, services, or both. */
export function PaymentAmountForm({ results, isDemo }: Props) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { formData, setFormData, setFormError, nextStep } = usePOSCheckoutWizard();
	// On a return to this step the stored values win over fresh rows. Default values count only at
	// the first render, so later `results` reach the form through `useServiceRows`.
	const form = useForm<AmountFormValues>({
		defaultValues: formData.current.amountForm ?? {
			productsAndServices: createMissingRows([], results),
		},
	});
	const { getValues, trigger } = form;
	const { fields, newestId, addService } = useServiceRows(form, results);
	useEffect(
		() =>
			trackPosEvent(
				isDemo ? PosEvent.ViewedDemoPaymentAmountForm : PosEvent.ViewedPaymentAmountForm,
			),
		[isDemo],
	);

	const [isAmountMissing, setIsAmountMissing] = useState(false);
	const confirmAmount = useAfterTyping(() => {
		const amountForm = getValues();
		// Has to come before the check of the amount: a price such as "1.2.3" counts as 0 in the
		// sum, so beside a typed 20 it would pass there and be charged as nothing. An empty price
		// is no error, it converts to 0.
		const invalidPriceFields = findInvalidPriceFields(amountForm);
		// The fields show the error themselves.
		if (invalidPriceFields.length > 0) {
			void trigger(invalidPriceFields, { shouldFocus: true });
			return;
		}
		const hasAmount = getSaleAmount(amountForm) > 0;
		if (!hasAmount) {
			// Never set back to false here; the message hides itself while the amount is above
			// zero, and shows again if it drops to zero.
			setIsAmountMissing(true);
			return;
		}
		const lineItems = createSaleLines(amountForm, formatMessage(messages.customService));
		// The values restore this form later, the lines are what the following step gets. Both
		// come from the same snapshot, so they agree.
		setFormData({ amountForm: copyValues(amountForm), lineItems });
		// Clears the error of an earlier attempt.
		setFormError();
		nextStep();
	});
	return (
		<FormProvider {...form}>
			<FormBody
				submit={submitNothing}
				isFormSubmitting={false}
				renderStickySection={() => (
					<View style={styles.bar}>
						{isAmountMissing ? <AmountRequiredMessage /> : null}
						{isDemo ? (
							<Text align="center" variation="subdued" level="textSupporting">
								{formatMessage(messages.demoFootnote)}
							</Text>
						) : null}
						<Button label={formatMessage(messages.confirmAmount)} onPress={confirmAmount} />
					</View>
				)}
			>
				<KeyboardScrollView style={styles.scroll} contentContainerStyle={styles.content}>
					<Heading level="title" align="center">
						{formatMessage(messages.heading)}
					</Heading>
					{isDemo ? (
						<Text align="center" variation="subdued">
							{formatMessage(messages.demoNote, { industry: "" })}
						</Text>
					) : null}
					<SaleAmount />
					<LineItemList items={fields} newestId={newestId} onAddService={addService} />
				</KeyboardScrollView>
			</FormBody>
		</FormProvider>
	);
}

/**
 * Each row becomes an object of its own, so that later typing in the form can't alter what the
 * wizard holds. One level is enough, as rows contain only plain values.
 */
const copyValues = ({ productsAndServices, typedAmount }: AmountFormValues) => ({
	typedAmount,
	productsAndServices: productsAndServices.map((row) => ({ ...row })),
});

const useStyles = buildThemedStyles((tokens) => ({
	bar: { gap: tokens["space-small"] },
	scroll: { flex: 1, backgroundColor: tokens["color-surface"] },
	content: { padding: tokens["space-base"], paddingTop: 0, gap: tokens["space-small"] },
}));
