export * from './calendarDay';
export * from './dateFormats';
export * from './dateMath';
export * from './dateTexts';
export * from './readDate';
export * from './salonClock';
