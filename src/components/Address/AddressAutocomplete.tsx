import { useEffect } from "react";
import { useFormContext } from "react-hook-form";
import { useIntl } from "react-intl";
import { View } from "react-native";
import {
	ActivityIndicator,
	buildThemedStyles,
	finishBeforeSave,
	InputText,
	type InputTextProps,
	keepFocusProps,
	PressableRow,
	Text,
	type ValidationRules,
} from "@/tessaline";
import { requestFineLocation } from "@/utils/permissions";
import { useLatest } from "@/utils/useLatest";
import { messages } from "./messages";
import type { ParsedPlace } from "./parsePlaceSelection";
import type { PlaceSuggestion } from "./placeRequests";
import { usePlaceSearch } from "./usePlaceSearch";

interface AddressAutocompleteProps extends Pick<InputTextProps, "autoFocus" | "name" | "value"> {
	label: string;
	onValueChanged?: (text: string) => void;
	/**
	 * Called as soon as a place is pressed. `placePromise` resolves with its details, or with undefined if the street has changed
	 * since or they can't be loaded.
	 */
	onAddressSelected: (
		description: string,
		placePromise: Promise<ParsedPlace | undefined>,
	) => Promise<void>;
	onFocus?: () => void;
	/** Called with whether the suggestions cover the fields below. */
	onListChange: (isOpen: boolean) => void;
	/** Identifies the form in the place search. */
	channel: number;
	addressValidations?: ValidationRules;
}

/** A street field that suggests places during typing. Any other text is allowed as well. */
export function AddressAutocomplete({
	label,
	onValueChanged,
	onAddressSelected,
	onFocus,
	onListChange,
	channel,
	addressValidations,
	...inputProps
}: AddressAutocompleteProps) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const { suggestions, isSearching, search, fetchPlace, clearSuggestions, updateLocation } =
		usePlaceSearch(channel);
	const { control } = useFormContext();
	const isListOpen = suggestions.length > 0 || isSearching;
	const latestOnListChangeRef = useLatest(onListChange);
	useEffect(() => latestOnListChangeRef.current(isListOpen), [isListOpen]);

	/** Places near the user are suggested first. */
	const requestLocation = async () => {
		const permission = await requestFineLocation(formatMessage);
		if (permission === "granted") await updateLocation();
	};
	const selectSuggestion = (suggestion: PlaceSuggestion) => {
		const placePromise = fetchPlace(suggestion);
		void finishBeforeSave(control, onAddressSelected(suggestion.description, placePromise));
	};
	return (
		<View>
			<InputText
				{...inputProps}
				placeholder={label}
				autoCorrect={false}
				validations={addressValidations}
				onChangeText={(text: string) => {
					onValueChanged?.(text);
					search(text);
				}}
				onFocus={() => {
					onFocus?.();
					void requestLocation();
				}}
				onBlur={clearSuggestions}
			/>
			{isListOpen ? (
				<View style={styles.list} {...keepFocusProps}>
					{suggestions.length ? (
						<>
							{suggestions.map((suggestion) => (
								<Suggestion
									key={suggestion.place_id}
									description={suggestion.description}
									onPress={() => selectSuggestion(suggestion)}
								/>
							))}
							<Text level="textSupporting" variation="subdued" align="end">
								{formatMessage(messages.poweredBy)}
							</Text>
						</>
					) : (
						<ActivityIndicator
							accessibilityLabel={formatMessage(messages.autocompleteLoadingA11YLabel)}
						/>
					)}
				</View>
			) : null}
		</View>
	);
}

/** The street in bold, with the town below it. */
function Suggestion({ description, onPress }: { description: string; onPress: () => void }) {
	const styles = useStyles();
	const [street = "", ...otherParts] = description.split(", ");
	const town = otherParts.join(", ");
	return (
		<PressableRow accessibilityLabel={description} onPress={onPress} style={styles.row}>
			<Text emphasis="strong">{street}</Text>
			{town ? (
				<Text level="textSupporting" variation="subdued">
					{town}
				</Text>
			) : null}
		</PressableRow>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	/** Covers the fields below, so that nothing moves. */
	list: {
		position: "absolute",
		top: "100%",
		left: 0,
		right: 0,
		marginTop: tokens["space-smaller"],
		paddingVertical: tokens["space-small"],
		paddingHorizontal: tokens["space-base"],
		backgroundColor: tokens["color-surface"],
		borderWidth: tokens["border-base"],
		borderColor: tokens["color-border"],
		borderRadius: tokens["radius-base"],
		...tokens["shadow-low"],
	},
	row: { minHeight: 56, justifyContent: "center" },
}));
