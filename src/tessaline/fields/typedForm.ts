import type { ReactElement } from "react";
import {
	type Control,
	Controller,
	type ControllerProps,
	type FieldPath,
	type FieldPathValues,
	type FieldValues,
	useFormContext,
	useWatch,
} from "react-hook-form";

/** The library's field controller for the values of one form, so that a wrong name doesn't compile. */
export const createTypedController =
	<Values extends FieldValues>() =>
	<Name extends FieldPath<Values>>(props: ControllerProps<Values, Name>): ReactElement =>
		Controller(props);

/** Follows some fields of a form; the caller is drawn again when one of them changes. */
export const createTypedUseWatch =
	<Values extends FieldValues>() =>
	<const Names extends readonly FieldPath<Values>[]>(options: {
		control?: Control<Values>;
		name: Names;
	}): FieldPathValues<Values, Names> =>
		useWatch(options) as FieldPathValues<Values, Names>;

/** Writes into a form what was chosen elsewhere, as if it had been typed. */
export const createTypedUseWrite =
	<Values extends FieldValues>() =>
	(): (<Name extends keyof Values>(name: Name, value: Values[Name]) => void) => {
		const { setValue } = useFormContext();
		return (name, value) => setValue(String(name), value, { shouldDirty: true });
	};
