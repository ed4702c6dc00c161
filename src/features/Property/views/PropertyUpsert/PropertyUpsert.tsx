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
import { getPropertyAttributes, getPropertyChanges } from "./propertyAttributes";
import { applyToStoredProperty, isAddressChanged, type PropertyFormValues } from "./propertyForm";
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
	const [firstLoaded, setFirstLoaded] =
		useState<Pick<PropertyUpsertProps, "propertyValues" | "showBillingSection">>();
	if (!firstLoaded && !loading) setFirstLoaded({ propertyValues, showBillingSection });
	const { customFields } = propertyValues.property;
	useEffect(() => {
		if (isCreate && customFields.length && formRef.current)
			fillInList(formRef.current, "property.customFields", customFields, updateFieldDefaults);
	}, [isCreate, customFields]);
	const hasBillingSection = firstLoaded?.showBillingSection ?? false;
	const initialValues = firstLoaded && (isCreate ? firstLoaded.propertyValues : propertyValues);
	const billingOptions = { showBillingSection: hasBillingSection, accountCountry: country };

	async function saveChanges(
		values: PropertyFormValues,
		valuesBefore: PropertyFormValues,
	): Promise<SavedProperty> {
		const propertyBefore = valuesBefore.property;
		const toAttributes = (formValues: PropertyFormValues) =>
			getPropertyAttributes(formValues, { ...billingOptions, addressBefore: propertyBefore });

		let valuesToSave = values;
		if (isAddressChanged(values.property, propertyBefore)) {
			valuesToSave = applyToStoredProperty(values, {
				propertyBefore,
				storedProperty: await fetchProperty(),
				defaultCountry: country,
			});
		}
		return save(getPropertyChanges(toAttributes(valuesToSave), toAttributes(valuesBefore)));
	}

	async function saveForm(
		values: PropertyFormValues,
		changes: Partial<PropertyFormValues>,
		valuesBefore: Partial<PropertyFormValues>,
	): Promise<SavedProperty> {
		if (isCreate) return save(getPropertyAttributes(values, billingOptions));
		if (Object.keys(changes).length === 0) return {};
		return saveChanges(values, { ...values, ...valuesBefore });
	}

	return (
		<Form<PropertyFormValues, SavedProperty>
			record={propertyValues.property.id}
			formRef={formRef}
			initialValues={initialValues}
			initialLoading={!firstLoaded}
			saveButtonLabel={formatMessage(messages.saveButtonLabel)}
			showStickySaveButton
			onSubmit={saveForm}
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
