#!/bin/sh
# Starts the browser that REAL_CHROMIUM names without the parts of its own address bar. For each page these load two more,
# which nobody sees and which take as long as the app.
for each; do
	shift
	case $each in
	--disable-features=*) each="$each,WebUIOmniboxPopup,WebUIOmniboxAimPopup,WebUIOmniboxFullPopup" ;;
	esac
	set -- "$@" "$each"
done
exec "$REAL_CHROMIUM" "$@"
