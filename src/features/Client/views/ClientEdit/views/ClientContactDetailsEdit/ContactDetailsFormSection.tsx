import { useEffect, useState } from "react";
import { useFormContext, useWatch } from "react-hook-form";
import { StyleSheet, View } from "react-native";
import { tokens } from "@/tessaline";
import { Emails, Phones } from "../../../../components/ClientFields";
import type { ContactValues } from "./contactValues";

/**
 * The rows of one list of the form. The inputs write into the form themselves, so the rows rerender only when one is
 * added or the default changes.
 */
function useRows<Name extends keyof ContactValues>(name: Name) {
	type Row = ContactValues[Name][number];
	const { getValues, setValue } = useFormContext();
	const readRows = (): Row[] => getValues(name);
	const [rows, setRows] = useState(readRows);
	// Others may have added a row or changed the default since the form opened.
	const idsAndDefault: string = useWatch({
		name,
		compute: (newestRows: Row[]) => newestRows.map(({ id, primary }) => `${id} ${primary}`).join(),
	});
	// biome-ignore lint/correctness/useExhaustiveDependencies: runs when `idsAndDefault` changes
	useEffect(() => setRows(getValues(name)), [idsAndDefault, name, getValues]);

	const changeRows = (newRows: Row[]) => {
		setValue<string>(name, newRows, { shouldDirty: true });
		setRows(newRows);
	};
	return {
		rows,
		addRows: (addedRows: Row[]) => changeRows([...readRows(), ...addedRows]),
		makeDefault(defaultRow: Row) {
			const defaultIndex = rows.indexOf(defaultRow);
			changeRows(readRows().map((row, index) => ({ ...row, primary: index === defaultIndex })));
		},
	};
}

/** A client's numbers, then the e-mail addresses. */
export function ContactDetailsFormSection({ isCreate }: { isCreate: boolean }) {
	const phones = useRows("phones");
	const emails = useRows("emails");
	return (
		<View style={styles.cards}>
			<Phones
				phones={phones.rows}
				isCreate={isCreate}
				onAdditionalFieldAdded={phones.addRows}
				onPrimaryChange={phones.makeDefault}
			/>
			<Emails
				emails={emails.rows}
				isCreate={isCreate}
				onAdditionalFieldAdded={emails.addRows}
				onPrimaryChange={emails.makeDefault}
			/>
		</View>
	);
}

const styles = StyleSheet.create({ cards: { gap: tokens["space-small"] } });
