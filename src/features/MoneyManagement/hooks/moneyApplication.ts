import { attemptsOnPhone } from "@/hooks/useSaveOnce";

const storedApplication = attemptsOnPhone("moneyApplication");

/**
 * The application that "Apply Now" has started on this phone, until the service has responded. The bank is asked
 * for an account only with it: viewing the screen, or having a closed or declined account, is no application.
 */
export const moneyApplication = {
	isOpen: (): boolean => storedApplication.read().length > 0,
	begin: (): void =>
		storedApplication.write([{ input: null, sentAt: new Date(), phoneTime: Date.now() }]),
	end(): void {
		if (moneyApplication.isOpen()) storedApplication.write([]);
	},
};
