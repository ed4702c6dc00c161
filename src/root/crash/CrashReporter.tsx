import { Component, type ErrorInfo, type PropsWithChildren } from "react";
import type { MessageDescriptor } from "react-intl";
import { commonMessages, getSpanishTexts } from "@/intl";
import { alerts } from "@/platform/alerts";
import { device } from "@/platform/device";
import { recordError } from "@/utils/logging";
import { deleteCopies } from "@/utils/storage";
import { messages } from "./messages";

/** Reads texts without a provider, since this must work when the rest of the app has failed. */
const translate = ({ id = "", defaultMessage }: MessageDescriptor) =>
	getSpanishTexts()?.[id] ?? String(defaultMessage);

/** Deletes cached copies, since one of them may cause the crash. */
function restart(): void {
	deleteCopies();
	device.restart();
}

/** Wraps the whole app. Reports errors that no screen has caught, and offers a restart instead of a blank page. */
export class CrashReporter extends Component<PropsWithChildren, { hasCrashed: boolean }> {
	state = { hasCrashed: false };

	static getDerivedStateFromError() {
		return { hasCrashed: true };
	}

	componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
		recordError(error, { componentStack });
		alerts.alert(translate(messages.crashed), translate(commonMessages.defaultError), [
			{ text: translate(messages.restart), onPress: restart },
		]);
	}

	render() {
		return this.state.hasCrashed ? null : this.props.children;
	}
}
