import { useRef } from "react";
import { useFormContext } from "react-hook-form";
import { isSameText } from "@/utils/isSameText";
import { useLatest } from "@/utils/useLatest";
import {
	type AddressTextField,
	type AddressValue,
	buildLocationRemoval,
	definesPlace,
	isProvinceOutdated,
	LOCATION_FIELDS,
	parseSuggestion,
	TEXT_FIELDS,
} from "./addressValue";
import type { ParsedPlace } from "./parsePlaceSelection";

interface AddressEditorOptions<Value extends AddressValue> {
	address?: Value | null;
	/** The country that the form shows. */
	country: string;
	accountCountry: string;
	getInputName: (field: string) => string;
	useControlledInputs: boolean;
	onChange?: (address: Value) => void;
	onAutocompleteAddressSelected?: (placeDetails: ParsedPlace) => void;
	acceptsPlace?: (placeDetails: ParsedPlace) => boolean;
}

interface LoadedPlace {
	placeDetails: ParsedPlace;
	/** The address with the texts of the suggestion, as it was before the details were loaded. */
	suggestedAddress: AddressValue;
	currentAddress: AddressValue;
	/** The second line as the user has typed it. */
	typedStreet2: string | undefined;
}

/** The changes for a selected place. Fields that were changed while its details were loading stay. */
function getPlaceChanges({
	placeDetails,
	suggestedAddress,
	currentAddress,
	typedStreet2,
}: LoadedPlace): Partial<AddressValue> {
	const changes: Partial<AddressValue> = { ...placeDetails };
	// A suggested place seldom names an apartment, so a typed one stays.
	if (!placeDetails.street2 && currentAddress.street2 === typedStreet2) delete changes.street2;
	const fieldsChangedMeanwhile = TEXT_FIELDS.filter(
		(field) => !isSameText(currentAddress[field], suggestedAddress[field]),
	);
	for (const field of fieldsChangedMeanwhile) delete changes[field];
	if (fieldsChangedMeanwhile.some(definesPlace)) {
		for (const field of LOCATION_FIELDS) delete changes[field];
	}
	return changes;
}

/** The changes that undo a suggestion, except in fields that were changed since. */
function getUndoChanges(
	suggestion: Partial<AddressValue>,
	currentAddress: AddressValue,
	oldAddress: AddressValue,
): Partial<AddressValue> {
	const suggestedFields = Object.keys(suggestion) as (keyof AddressValue)[];
	const unchangedFields = suggestedFields.filter(
		(field) => currentAddress[field] === suggestion[field],
	);
	return Object.fromEntries(unchangedFields.map((field) => [field, oldAddress[field]]));
}

/** Changes a form's address: one field at a time, or all fields to a place that the user has selected. */
export function useAddressEditor<Value extends AddressValue>({
	address,
	country,
	accountCountry,
	getInputName,
	useControlledInputs,
	onChange,
	onAutocompleteAddressSelected,
	acceptsPlace,
}: AddressEditorOptions<Value>) {
	const { getValues, setValue } = useFormContext();
	/** Includes changes that aren't rendered yet: a key may be pressed just as a place's details arrive. */
	const latestAddress = useLatest<AddressValue | null | undefined>(address);
	/** The second line as it was typed here. */
	const typedStreet2 = useRef<string>(undefined);
	/** Restores the province if the user returns to a country. */
	const provinceByCountry = useRef(new Map<string, string>());

	const readAddress = (): AddressValue => {
		if (useControlledInputs) return { ...latestAddress.current };
		const formValues = [...TEXT_FIELDS, ...LOCATION_FIELDS]
			.map((field) => [field, getValues(getInputName(field))])
			.filter(([, value]) => value !== undefined);
		return { ...address, ...Object.fromEntries(formValues) };
	};

	const updateAddress = (changes: Partial<AddressValue>) => {
		const newAddress: AddressValue = { ...readAddress(), ...changes };
		latestAddress.current = newAddress;
		if (!useControlledInputs) {
			for (const [field, value] of Object.entries(changes)) {
				setValue(getInputName(field), value, { shouldDirty: true });
			}
		}
		onChange?.(newAddress as Value);
	};

	const changeField = (field: AddressTextField, text: string) => {
		const oldAddress = readAddress();
		if (field === "street2") typedStreet2.current = text;
		const changes: Partial<AddressValue> = { [field]: text };
		// The location belongs to the selected place only, not to the house next door.
		if (definesPlace(field)) Object.assign(changes, buildLocationRemoval(oldAddress));
		if (field === "country") {
			const { province } = oldAddress;
			provinceByCountry.current.set(country, province ?? "");
			if (!province || isProvinceOutdated(province, country, text))
				changes.province = provinceByCountry.current.get(text) ?? "";
		} else if (!oldAddress.country && accountCountry) {
			changes.country = accountCountry;
		}
		updateAddress(changes);
	};

	const latestEditor = useLatest({
		readAddress,
		updateAddress,
		acceptsPlace,
		onAutocompleteAddressSelected,
	});

	/** Fills in a selected place once its details have arrived. Fields that were changed meanwhile stay. */
	const fillInPlace = async (
		description: string,
		placePromise: Promise<ParsedPlace | undefined>,
	) => {
		const oldAddress = readAddress();
		// The suggestion's own text is the address until then, and stays if they never arrive.
		const suggestion: Partial<AddressValue> = parseSuggestion(description);
		if (oldAddress.street2 !== typedStreet2.current) suggestion.street2 = "";
		Object.assign(suggestion, buildLocationRemoval(oldAddress));
		updateAddress(suggestion);

		const placeDetails = await placePromise;
		if (!placeDetails) return;
		const editor = latestEditor.current;
		const currentAddress = editor.readAddress();
		if (editor.acceptsPlace?.(placeDetails) === false) {
			editor.updateAddress(getUndoChanges(suggestion, currentAddress, oldAddress));
			return;
		}
		const changes = getPlaceChanges({
			placeDetails,
			suggestedAddress: { ...oldAddress, ...suggestion },
			currentAddress,
			typedStreet2: typedStreet2.current,
		});
		editor.updateAddress(changes);
		editor.onAutocompleteAddressSelected?.(placeDetails);
	};

	return { changeField, fillInPlace };
}
