import { useRef, useState } from "react";
import { useIntl } from "react-intl";
import { StyleSheet, View } from "react-native";
import type { ListItemProps } from "@/components/List";
import { getErrorMessage } from "@/components/LoadAndError";
import { SearchableList } from "@/components/SearchableList";
import { UnconfirmedRequestNotice } from "@/components/UnconfirmedRequestNotice";
import { saveOutcomeOf } from "@/graphql/submit";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { open, TAX_RATE_CREATE_ROUTE } from "@/navigation/routes";
import {
	ActivityIndicator,
	Banner,
	Button,
	CHANGE_UNCONFIRMED,
	FormErrorBanner,
	type FormSubmitError,
	Icon,
	Text,
	tokens,
} from "@/tessaline";
import { messages } from "./messages";
import type { TaxRate } from "./useTaxRatesQuery";

export interface CreatedTaxRate extends Pick<TaxRate, "id" | "name" | "label" | "tax" | "default"> {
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
	onSubmit: (taxRate: CreatedTaxRate) => unknown;
	navigateBackToWorkObject: () => void;
}

const describe = (description: string) => (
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
	const [chosenId, setChosenId] = useState<string>();
	const chosen = useRef<TaxRate>(undefined);
	const [failure, setFailure] = useState<FormSubmitError>();
	const isChosen = useRef(false);
	const [save, isSaving] = useOneAtATime(async () => {
		setFailure(undefined);
		try {
			// The user may choose another one while the first is being saved.
			let saved: TaxRate | undefined;
			while (chosen.current && chosen.current !== saved) {
				saved = chosen.current;
				await onSubmit(saved);
			}
		} catch (error) {
			setFailure(error as FormSubmitError);
			return;
		}
		isChosen.current = true;
		navigateBackToWorkObject();
	});
	const choose = (taxRate: TaxRate) => {
		if (isChosen.current) return;
		chosen.current = taxRate;
		setChosenId(taxRate.id);
		void save();
	};

	const items = taxRates.map((taxRate): ListItemProps => {
		const { id, name, tax, description, components } = taxRate;
		const parts = components?.length
			? components.map((part) => `${part.name} ${part.tax}%`).join(" + ")
			: description;
		const isCurrent = id === (isSaving ? chosenId : currentTaxRateId);
		return {
			id,
			primaryText: name,
			content: parts ? { data: parts, render: describe } : undefined,
			lastColumn: {
				text: `${tax}%`,
				overrideJSX: !isCurrent ? undefined : isSaving ? (
					<ActivityIndicator accessibilityLabel={formatMessage(messages.loadingA11yLabel)} />
				) : (
					<Icon name="checkmark" color="interactive" />
				),
			},
			onPress: () => choose(taxRate),
		};
	});
	const refusal = getErrorMessage(failure, formatMessage);
	const isUnconfirmed = saveOutcomeOf(failure) === "changeUnconfirmed";
	return (
		<View style={styles.screen}>
			{isUnconfirmed ? <FormErrorBanner networkError={CHANGE_UNCONFIRMED} /> : null}
			{refusal && !isUnconfirmed ? (
				<Banner type="error" text={formatMessage(messages.notSaved)} details={[refusal]} />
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
