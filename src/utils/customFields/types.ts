interface CustomFieldApp {
	id: string;
	name: string;
	logoUrl?: string | null;
}

export interface CustomFieldConfiguration {
	id: string;
	sortOrder: number;
	readOnly: boolean;
	archived: boolean;
	/** The marketplace app that owns the field; null for the account's own fields. */
	app?: CustomFieldApp | null;
	/** The field of a client or a property that provides the initial value. */
	transferedFrom?: { id: string } | null;
}

/** One value of a record's custom fields. The type name determines which `value…` is set. */
export interface CustomFieldValue {
	__typename?: string;
	label: string;
	unit?: string | null;
	dropdownOptions?: readonly string[] | null;
	valueText?: string | null;
	valueArea?: { length?: number | null; width?: number | null } | null;
	valueTrueFalse?: boolean | null;
	valueNumeric?: number | null;
	valueDropdown?: string | null;
	valueLink?: { text?: string | null; url?: string | null } | null;
	customFieldConfiguration: CustomFieldConfiguration;
}
