import { memo } from "react";
import { useIntl } from "react-intl";
import { IconContainer } from "@/components/IconContainer";
import { InputText, Switch, type ValidationRules } from "@/tessaline";
import type { ClientNames } from "../../utils/clientCreate";
import { nameMessages as messages } from "./messages";
import { RevealButton } from "./RevealButton";
import { useClearNameRefusal } from "./refusedName";

interface ClientNameProps {
	/** A new client's names; a stored client's come from the surrounding form. */
	names?: ClientNames;
	isCreate?: boolean;
	showCompany?: boolean;
	validations?: { firstName?: ValidationRules };
	/** Called with all `names`, including the change. */
	onChange?: (names: ClientNames) => void;
}

/** What a client is called. */
export const ClientName = memo(function ClientName({
	names = {},
	isCreate = true,
	showCompany = true,
	validations,
	onChange,
}: ClientNameProps) {
	const { formatMessage } = useIntl();
	const clearNameRefusal = useClearNameRefusal();
	const changeNames = (changedNames: ClientNames) => {
		clearNameRefusal(changedNames.firstName || changedNames.lastName || changedNames.companyName);
		onChange?.({ ...names, ...changedNames });
	};
	const renderNameInput = (name: "firstName" | "lastName", rules?: ValidationRules) => (
		<InputText
			name={name}
			// An absent text must empty the field.
			value={isCreate ? (names[name] ?? "") : undefined}
			placeholder={formatMessage(messages[name])}
			autoCorrect={false}
			autoCapitalize="words"
			validations={rules}
			testID={name}
			onChangeText={(text: string) => changeNames({ [name]: text })}
		/>
	);
	const companyFields = <CompanyName names={names} autoFocus={isCreate} onChange={changeNames} />;
	return (
		<>
			<IconContainer icon="clients">
				{renderNameInput("firstName", validations?.firstName)}
				{renderNameInput("lastName")}
			</IconContainer>
			{showCompany ? (
				<IconContainer icon="company">
					{isCreate ? (
						<RevealButton
							buttonLabel={formatMessage(messages.addCompanyName)}
							testID="CompanyName"
							shouldReveal={Boolean(names.companyName)}
						>
							{companyFields}
						</RevealButton>
					) : (
						companyFields
					)}
				</IconContainer>
			) : null}
		</>
	);
});

interface CompanyNameProps {
	names: ClientNames;
	autoFocus?: boolean;
	onChange: (changedNames: ClientNames) => void;
}

function CompanyName({ names, autoFocus = false, onChange }: CompanyNameProps) {
	const { formatMessage } = useIntl();
	return (
		<>
			<InputText
				name="companyName"
				placeholder={formatMessage(messages.companyName)}
				autoCorrect={false}
				autoCapitalize="words"
				autoFocus={autoFocus}
				testID="CompanyNameInput"
				onChangeText={(companyName: string) => onChange({ companyName })}
			/>
			<Switch
				name="isCompany"
				label={formatMessage(messages.isCompany)}
				value={names.isCompany}
				onValueChange={(isCompany) => onChange({ isCompany })}
			/>
		</>
	);
}
