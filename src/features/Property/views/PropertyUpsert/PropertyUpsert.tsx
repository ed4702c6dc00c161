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
	getPropertyAttributes,
	getPropertyChanges,
	isMoved,
	onStoredProperty,
	type PropertyFormValues,
} from "./propertyForm";
import { useFreshProperty, useSaveProperty } from "./useSaveProperty";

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
	const fetchProperty = useFreshProperty(clientId, propertyValues.property.id);
	const form = useRef<FormHandle<PropertyFormValues>>(null);
	const topOfForm = useRef<ViewInstance>(null);
	const scrollView = useFormScrollView(form);
	// A new property keeps its initial values, whatever loads later, except for the custom fields.
	const [begun, setBegun] =
		useState<Pick<PropertyUpsertProps, "propertyValues" | "showBillingSection">>();
	if (!begun && !loading) setBegun({ propertyValues, showBillingSection });
	const { customFields } = propertyValues.property;
	useEffect(() => {
		if (isCreate && customFields.length && form.current)
			fillInList(form.current, "property.customFields", customFields, updateFieldDefaults);
	}, [isCreate, customFields]);
	const showsBilling = begun?.showBillingSection ?? false;
	const initialValues = begun && (isCreate ? begun.propertyValues : propertyValues);
	const attributesOf = (values: PropertyFormValues, was?: PropertyFormValues["property"]) =>
		getPropertyAttributes(values, showsBilling, country, was);
	return (
		<Form<PropertyFormValues, SavedProperty>
			record={propertyValues.property.id}
			formRef={form}
			initialValues={initialValues}
			initialLoading={!begun}
			saveButtonLabel={formatMessage(messages.saveButtonLabel)}
			showStickySaveButton
			onSubmit={async (values, changes, before) => {
				if (isCreate) return save(attributesOf(values));
				if (!Object.keys(changes).length) return {};
				const was = { ...values, ...before };
				const wanted = isMoved(values.property, was.property)
					? onStoredProperty(values, was.property, await fetchProperty(), country)
					: values;
				return save(
					getPropertyChanges(attributesOf(wanted, was.property), attributesOf(was, was.property)),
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
					showBillingSection={showsBilling}
					scrollViewRef={scrollView}
					topOfFormRef={topOfForm}
				/>
			) : null}
		</Form>
	);
}
