import { act } from "@testing-library/react-native";
import { TextInput } from "react-native";

interface RenderedField {
	// biome-ignore lint/suspicious/noExplicitAny: whatever the field is given
	props: Record<string, any>;
}

/**
 * A text field as on phones: it has a text and a caret of its own and reports each change. It takes the app's
 * value only if no other key was pressed meanwhile.
 */
export class PhoneField {
	text: string;
	private selection: [number, number];
	private changeCount = 0;
	private waitingEvents: (() => void)[] = [];
	private requestedSelection?: [number, number];

	/** `findField` returns the field as currently rendered. */
	constructor(private readonly findField: () => RenderedField) {
		this.text = findField().props.value;
		this.selection = [this.text.length, this.text.length];
		Object.assign(TextInput.prototype, {
			setSelection: (start: number, end: number) => {
				this.requestedSelection = [start, end];
			},
		});
	}

	/** Places the caret, or selects the whole text if the field has `selectTextOnFocus`. */
	focus(caret = this.text.length) {
		const selectsAll = this.findField().props.selectTextOnFocus;
		this.selection = selectsAll ? [0, this.text.length] : [caret, caret];
		this.queueEvent((props) => props.onFocus({ nativeEvent: {} }));
	}

	/** A tap into the focused field, which moves the caret. */
	tap(caret: number) {
		const position = Math.min(caret, this.text.length);
		this.selection = [position, position];
	}

	blur() {
		this.queueEvent((props) => props.onBlur({ nativeEvent: {} }));
		this.catchUp();
	}

	/** "<" deletes; several characters at once are pasted. */
	press(typedText: string) {
		const [start, end] = this.selection;
		const isDeletion = typedText === "<";
		const textStart = isDeletion && start === end ? Math.max(0, start - 1) : start;
		const insertedText = isDeletion ? "" : typedText;
		const text = this.text.slice(0, textStart) + insertedText + this.text.slice(end);
		if (text === this.text) return;
		const caret = textStart + insertedText.length;
		this.text = text;
		this.selection = [caret, caret];
		this.changeCount++;
		const nativeEvent = {
			text,
			selection: { start: caret, end: caret },
			eventCount: this.changeCount,
		};
		this.queueEvent((props) => {
			props.onChange({ nativeEvent });
			props.onChangeText(text);
		});
	}

	type(keys: string) {
		for (const key of keys) {
			this.press(key);
			this.catchUp();
		}
	}

	/** Passes the waiting events to the app, and the app's value to the field. */
	catchUp(events = this.waitingEvents.length) {
		for (const event of this.waitingEvents.splice(0, events)) event();
	}

	private queueEvent(event: (props: RenderedField["props"]) => void) {
		const { changeCount } = this;
		this.waitingEvents.push(() => {
			this.requestedSelection = undefined;
			act(() => event(this.findField().props));
			if (changeCount !== this.changeCount) return;
			this.showAppValue(this.findField().props.value);
			this.selection = this.requestedSelection ?? this.selection;
		});
	}

	private showAppValue(text: string) {
		if (text === this.text) return;
		const caret = Math.max(0, text.length - (this.text.length - this.selection[1]));
		this.text = text;
		this.selection = [caret, caret];
	}
}
