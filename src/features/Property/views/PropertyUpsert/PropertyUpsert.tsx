import { useEffect, useRef, useState } from "react";
import { useIntl } from "react-intl";
import type { ViewInstance } from "react-native";
import { updateFieldDefaults } from "@/components/CustomField";
import { Form, useFormScrollView } from "@/components/Form";
import { useAccountContext } from "@/providers/Account";
import { type FormHandle, fillInList } from "@/tessaline";
import type { SavedProperty } from "../../params";
import { messages } from "./messages";
import { PropertiesFormSection } from "./PropertiesFormSection";
import {
	applyToStoredProperty,
	getPropertyAttributes,
	getPropertyChanges,
	isAddressChanged,
	type PropertyFormValues,
} from "./propertyForm";
import { useFetchNewestProperty, useSaveProperty } from "./useSaveProperty";

interface PropertyUpsertProps {
	clientId: string;
	propertyValues: PropertyFormValues;
	/** Whether another billing address can be entered here. */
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
	const fetchProperty = useFetchNewestProperty(clientId, propertyValues.property.id);
	const formRef = useRef<FormHandle<PropertyFormValues>>(null);
	const topOfFormRef = useRef<ViewInstance>(null);
	const scrollViewRef = useFormScrollView(formRef);
	// A new property keeps its initial values, whatever loads later, except for the custom fields.
	const [begun, setBegun] =
		useState<Pick<PropertyUpsertProps, "propertyValues" | "showBillingSection">>();
	if (!begun && !loading) setBegun({ propertyValues, showBillingSection });
	const { customFields } = propertyValues.property;
	useEffect(() => {
		if (isCreate && customFields.length && formRef.current)
			fillInList(formRef.current, "property.customFields", customFields, updateFieldDefaults);
	}, [isCreate, customFields]);
	const hasBillingSection = begun?.showBillingSection ?? false;
	const initialValues = begun && (isCreate ? begun.propertyValues : propertyValues);
	const toAttributes = (values: PropertyFormValues, was?: PropertyFormValues["property"]) =>
		getPropertyAttributes(values, hasBillingSection, country, was);
	return (
		<Form<PropertyFormValues, SavedProperty>
			record={propertyValues.property.id}
			formRef={formRef}
			initialValues={initialValues}
			initialLoading={!begun}
			saveButtonLabel={formatMessage(messages.saveButtonLabel)}
			showStickySaveButton
			onSubmit={async (values, changes, before) => {
				if (isCreate) return save(toAttributes(values));
				if (!Object.keys(changes).length) return {};
				const was = { ...values, ...before };
				const wanted = isAddressChanged(values.property, was.property)
					? applyToStoredProperty(values, was.property, await fetchProperty(), country)
					: values;
				return save(
					getPropertyChanges(toAttributes(wanted, was.property), toAttributes(was, was.property)),
				);
			}}
			onSubmitSuccess={onSubmitSuccess}
			errorTitle={formatMessage(messages.serverValidationError)}
		>
			{initialValues ? (
				<PropertiesFormSection
					newProperty={isCreate}
					initialProperty={{
						...initialValues.property,
						// A refetch may return no custom fields. The known ones then stay.
						...(customFields.length > 0 && { customFields }),
					}}
					showBillingSection={hasBillingSection}
					scrollViewRef={scrollViewRef}
					topOfFormRef={topOfFormRef}
				/>
			) : null}
		</Form>
	);
}
