import { addHours, startOfDay } from "date-fns";
import { memo, type RefObject, useEffect } from "react";
import { useFormContext } from "react-hook-form";
import { useIntl } from "react-intl";
import { StyleSheet, View } from "react-native";
import { AfterFirstFrame } from "@/components/AfterFirstFrame";
import { ContentSection } from "@/components/ContentSection";
import { useJobCustomFieldsDefaultValues } from "@/components/CustomField";
import { type ClientCreateState, InlineClientCreate, type UpdateClient } from "@/features/Client";
import { SelectClientAndProperty, useIsSelectionLoading } from "@/modules/SelectClientAndProperty";
import { useAuthorize } from "@/providers/Authorization";
import { type FormScrollView, tokens } from "@/tessaline";
import type { ArrivalWindowSettings } from "./components/ArrivalWindowPreview";
import { type ConsumerFinancing, ScheduleDetailsSection } from "./components/Scheduling";
import { useDerivedJobCreateFormState } from "./derivedState";
import { type JobCreateFormState, useWatchJob } from "./formState";
import { messages } from "./messages";
import { InvoicingSection } from "./section/Invoicing";
import { OverviewSection } from "./section/Overview";
import { ProductServiceSection } from "./section/ProductService";

interface ClientBlockProps {
	isClientPreFilled: boolean;
	isPropertyPreFilled: boolean;
	clientState: ClientCreateState;
	clientUpdate: UpdateClient;
	scrollViewRef: RefObject<FormScrollView | null>;
}

export interface JobCreateFormContentProps extends ClientBlockProps {
	jobFormsEnabled: boolean;
	consumerFinancing?: ConsumerFinancing;
	/** The job's quote is paid in instalments. */
	hasPaymentSchedule: boolean;
	arrivalWindowSettings?: ArrivalWindowSettings;
	arrivalWindowsEnabled: boolean;
}

/** All sections of the form, in the order of the screen. */
export const JobCreateFormContent = memo(function JobCreateFormContent({
	jobFormsEnabled,
	consumerFinancing,
	hasPaymentSchedule,
	arrivalWindowSettings,
	arrivalWindowsEnabled,
	...clientProps
}: JobCreateFormContentProps) {
	return (
		<View style={styles.sections}>
			<AutomaticValues />
			<ClientBlock {...clientProps} />
			<OverviewSection jobFormsEnabled={jobFormsEnabled} />
			<AfterFirstFrame>
				{() => (
					<>
						<ProductServiceSection consumerFinancing={consumerFinancing} />
						<ScheduleDetailsSection
							consumerFinancing={consumerFinancing}
							hasPaymentSchedule={hasPaymentSchedule}
							arrivalWindowSettings={arrivalWindowSettings}
							arrivalWindowsEnabled={arrivalWindowsEnabled}
						/>
						<DerivedInvoicingSection />
					</>
				)}
			</AfterFirstFrame>
		</View>
	);
});

/** Selects an existing client, or takes the details of a new one. */
function ClientBlock({
	isClientPreFilled,
	isPropertyPreFilled,
	clientState,
	clientUpdate,
	scrollViewRef,
}: ClientBlockProps) {
	const { formatMessage } = useIntl();
	const { can } = useAuthorize();
	const isSelectionLoading = useIsSelectionLoading("selectedClient");
	const [selectedClient] = useWatchJob({ name: ["selectedClient"] });
	const hasClient = selectedClient || isSelectionLoading || isClientPreFilled;
	if (!hasClient && can("createClients"))
		return (
			<ContentSection title={formatMessage(messages.inlineClientTitle)} includeTopSpacing={false}>
				<InlineClientCreate
					state={clientState}
					update={clientUpdate}
					scrollViewRef={scrollViewRef}
				/>
			</ContentSection>
		);
	return (
		<ContentSection
			title={formatMessage(messages.clientAndPropertyTitle)}
			includeTopSpacing={false}
		>
			<SelectClientAndProperty
				clientRequired
				propertyRequired
				clientDisplayOnly={isClientPreFilled}
				propertyDisplayOnly={isPropertyPreFilled}
			/>
		</ContentSection>
	);
}

function DerivedInvoicingSection() {
	const { invoiceSummary, visitsRepeat } = useDerivedJobCreateFormState();
	return <InvoicingSection invoiceSummary={invoiceSummary} isRecurring={visitsRepeat} />;
}

/** Updates that the form makes by itself while it is filled in. */
function AutomaticValues() {
	useJobCustomFieldsDefaultValues();
	const { setValue } = useFormContext<JobCreateFormState>();
	// A draft may be from another time zone, in which midnight was the evening before on this phone.
	const [startDates] = useWatchJob({ name: ["startDates"] });
	useEffect(() => {
		const areDaysInTimeZone = startDates.every((day) => +day === +startOfDay(day));
		if (areDaysInTimeZone) return;
		const convertedDates = startDates.map((day) => startOfDay(addHours(day, 12)));
		setValue("startDates", convertedDates);
	}, [startDates, setValue]);
	return null;
}

const styles = StyleSheet.create({ sections: { gap: tokens["space-small"] } });
