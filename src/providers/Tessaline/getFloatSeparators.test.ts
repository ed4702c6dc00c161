import { createIntl } from "react-intl";
import { getFloatSeparators } from "./getFloatSeparators";

it.each([
	["en", { decimal: ".", group: "," }],
	["es", { decimal: ",", group: "." }],
])("reads the separators of %s", (locale, separators) => {
	expect(getFloatSeparators(createIntl({ locale }))).toEqual(separators);
});
