export const ZIP_CODE_PATTERN = /(^\d{5}$)|(^\d{5}-\d{4}$)/;
/** What `phoneFormatter` makes of ten digits. */
export const PHONE_NUMBER_PATTERN = '^[(][0-9]{3}[)][ ][0-9]{3}[ ][0-9]{4}$';
export const PHONE_NUMBER_OPTIONAL_PATTERN = `^$|${PHONE_NUMBER_PATTERN}`;
export const BIRTHDAY_PATTERN = '^((0?[1-9]|1[0-2])/(0?[1-9]|[12][0-9]|3[01])/(19|20)\\d\\d)*$';
