import { useRef, useState } from "react";
import { useIntl } from "react-intl";
import type { View } from "react-native";
import { Form } from "@/components/Form";
import { useAccountContext } from "@/providers/Account";
import type { FormHandle } from "@/tessaline";
import type { SavedProperty } from "../../params";
import { messages } from "./messages";
import { PropertiesFormSection } from "./PropertiesFormSection";
import { getPropertyAttributes, type PropertyFormValues } from "./propertyForm";
import { useSaveProperty } from "./useSaveProperty";

interface PropertyUpsertProps {
	clientId: string;
	propertyValues: PropertyFormValues;
	/** Whether it can be said here that invoices go elsewhere. */
	showBillingSection: boolean;
	loading: boolean;
	isCreate: boolean;
	onSubmitSuccess: (saved: SavedProperty) => void;
}

export function PropertyUpsert({
	clientId,
	propertyValues,
	showBillingSection,
	loading,
	isCreate,
	onSubmitSuccess,
}: PropertyUpsertProps) {
	const { formatMessage } = useIntl();
	const { country } = useAccountContext().account;
	const save = useSaveProperty(clientId, isCreate);
	const form = useRef<FormHandle<PropertyFormValues>>(null);
	const topOfForm = useRef<View>(null);
	const [scrollView] = useState(() => ({
		get current() {
			return form.current?.scrollViewRef.current ?? null;
		},
	}));
	// The form stays as it began, whatever arrives behind it.
	const [begun, setBegun] =
		useState<Pick<PropertyUpsertProps, "propertyValues" | "showBillingSection">>();
	if (!begun && !loading) setBegun({ propertyValues, showBillingSection });
	const showsBilling = begun?.showBillingSection ?? false;
	return (
		<Form<PropertyFormValues, SavedProperty>
			formRef={form}
			initialValues={begun?.propertyValues}
			initialLoading={!begun}
			saveButtonLabel={formatMessage(messages.saveButtonLabel)}
			showStickySaveButton
			onSubmit={(values) => {
				const before = isCreate ? undefined : begun?.propertyValues.property;
				return save(getPropertyAttributes(values, showsBilling, country, before));
			}}
			onSubmitSuccess={onSubmitSuccess}
			errorTitle={formatMessage(messages.serverValidationError)}
		>
			{begun ? (
				<PropertiesFormSection
					newProperty={isCreate}
					initialProperty={begun.propertyValues.property}
					showBillingSection={showsBilling}
					scrollViewRef={scrollView}
					topOfFormRef={topOfForm}
				/>
			) : null}
		</Form>
	);
}
