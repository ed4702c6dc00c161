import { useIntl } from "react-intl";
import { StyleSheet, View } from "react-native";
import type { ListItemProps } from "@/components/List";
import { getErrorMessage } from "@/components/LoadAndError";
import { SearchableList } from "@/components/SearchableList";
import { UnconfirmedRequestNotice } from "@/components/UnconfirmedRequestNotice";
import { saveOutcomeOf } from "@/graphql/submit";
import { open, TAX_RATE_CREATE_ROUTE } from "@/navigation/routes";
import {
	ActivityIndicator,
	Banner,
	Button,
	CHANGE_UNCONFIRMED,
	FormErrorBanner,
	Icon,
	Text,
	tokens,
} from "@/tessaline";
import { messages } from "./messages";
import { useSaveSelectedRate } from "./useSaveSelectedRate";
import type { TaxRate } from "./useTaxRatesQuery";

export interface SelectableTaxRate
	extends Pick<TaxRate, "id" | "name" | "label" | "tax" | "default"> {
	components?: TaxRate["components"];
}

interface TaxRateSelectorProps {
	/** The current rate. */
	currentTaxRateId?: string;
	taxRates: readonly TaxRate[];
	loadingList: boolean;
	error?: Error;
	/** The text that is being typed. */
	inputValue: string;
	/** The search term that the listed rates match. */
	searchTerm?: string;
	refresh: () => unknown;
	handleInputSearchChange: (text: string) => void;
	performSearch: (text: string) => void;
	/** Called with the selected rate. Rejects with a `FormSubmitError`. */
	onSubmit: (taxRate: SelectableTaxRate) => unknown;
	navigateBackToWorkObject: () => void;
}

const renderDescription = (description: string) => (
	<Text level="textSupporting" variation="subdued">
		{description}
	</Text>
);

/** Selects one of the account's tax rates. It closes only once the rate is saved on the record. */
export function TaxRateSelector({
	currentTaxRateId,
	taxRates,
	loadingList,
	error,
	inputValue,
	searchTerm,
	refresh,
	handleInputSearchChange,
	performSearch,
	onSubmit,
	navigateBackToWorkObject,
}: TaxRateSelectorProps) {
	const { formatMessage } = useIntl();
	const { selectRate, savingRateId, saveError } = useSaveSelectedRate({
		saveRate: onSubmit,
		closeList: navigateBackToWorkObject,
	});
	const isSaving = savingRateId !== undefined;

	const selectionMark = isSaving ? (
		<ActivityIndicator accessibilityLabel={formatMessage(messages.loadingA11yLabel)} />
	) : (
		<Icon name="checkmark" color="interactive" />
	);
	const items = taxRates.map((taxRate): ListItemProps => {
		const { id, name, tax, description, components } = taxRate;
		const details = components?.length
			? components.map((component) => `${component.name} ${component.tax}%`).join(" + ")
			: description;
		const isSelected = id === (savingRateId ?? currentTaxRateId);
		return {
			id,
			primaryText: name,
			content: details ? { data: details, render: renderDescription } : undefined,
			lastColumn: {
				text: `${tax}%`,
				overrideJSX: isSelected ? selectionMark : undefined,
			},
			onPress: () => selectRate(taxRate),
		};
	});
	const errorMessage = getErrorMessage(saveError, formatMessage);
	const isUnconfirmed = saveOutcomeOf(saveError) === "changeUnconfirmed";
	return (
		<View style={styles.screen}>
			{isUnconfirmed ? <FormErrorBanner networkError={CHANGE_UNCONFIRMED} /> : null}
			{errorMessage && !isUnconfirmed ? (
				<Banner type="error" text={formatMessage(messages.notSaved)} details={[errorMessage]} />
			) : null}
			<SearchableList
				search={{
					value: inputValue,
					searchTerm,
					onChange: handleInputSearchChange,
					onDebouncedChange: performSearch,
					prefix: { icon: "search" },
					placeholder: formatMessage(messages.searchPlaceholder),
				}}
				actionButton={
					<Button
						type="secondary"
						label={formatMessage(messages.createTaxRateButton)}
						onPress={() => open(TAX_RATE_CREATE_ROUTE, { onSubmitSuccess: onSubmit })}
					/>
				}
				hasError={Boolean(error)}
				list={{
					items,
					accessibilityLabel: formatMessage(messages.taxRateListA11yLabel),
					loading: loadingList && taxRates.length === 0,
					onRefresh: refresh,
				}}
			/>
			{isSaving ? (
				<View style={styles.progress}>
					<UnconfirmedRequestNotice />
				</View>
			) : null}
		</View>
	);
}

const styles = StyleSheet.create({
	screen: { flex: 1 },
	progress: { paddingBottom: tokens["space-base"] },
});
