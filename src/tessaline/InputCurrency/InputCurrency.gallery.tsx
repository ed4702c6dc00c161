import { useState } from "react";
import { useTessalineContext } from "../context";
import { GalleryPage, Sample } from "../galleryParts";
import { Text } from "../Text";
import { InputCurrency } from "./InputCurrency";
import type { InputCurrencyProps } from "./types";

function AmountWithValue({ defaultValue, ...props }: InputCurrencyProps) {
	const [storedValue, setStoredValue] = useState<string>();
	return (
		<>
			<InputCurrency {...props} defaultValue={defaultValue} onChange={setStoredValue} />
			<Text level="textSupporting">
				{`onChange: ${storedValue === undefined ? "–" : JSON.stringify(storedValue)}`}
			</Text>
		</>
	);
}

function Page() {
	const { floatSeparators } = useTessalineContext();
	return (
		<GalleryPage>
			<Sample title={`Type an amount; the decimal sign here is "${floatSeparators.decimal}"`}>
				<AmountWithValue placeholder="Unit price" maxDecimalPlaces={2} />
			</Sample>
			<Sample title="0, 1234.5 and 123456.78 from the service">
				<AmountWithValue placeholder="Discount" defaultValue={0} />
				<AmountWithValue placeholder="Deposit" defaultValue={1234.5} />
				<AmountWithValue placeholder="Total" defaultValue={123456.78} />
			</Sample>
			<Sample title="Not a number, disabled, without symbol">
				<InputCurrency placeholder="Amount" value="12a" invalid="Enter a number" />
				<InputCurrency placeholder="Amount" value={80} disabled />
				<InputCurrency placeholder="Amount" defaultValue={80} showCurrencySymbol={false} />
			</Sample>
		</GalleryPage>
	);
}

export default { title: "InputCurrency", Page };
