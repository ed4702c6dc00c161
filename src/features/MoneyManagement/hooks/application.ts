import { attemptsOnPhone } from "@/hooks/useSaveOnce";

const presses = attemptsOnPhone("moneyApplication");

/**
 * The application that "Apply Now" has started on this phone, until the service has answered. The bank is asked
 * for an account only with it: viewing the screen, or having a closed or declined account, is no application.
 */
export const application = {
	isOpen: (): boolean => presses.read().length > 0,
	begin: (): void => presses.write([{ input: null, sentAt: new Date(), at: Date.now() }]),
	end(): void {
		if (application.isOpen()) presses.write([]);
	},
};
