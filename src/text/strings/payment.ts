export const payment = {
  CARD_DROP_IN: {
    title: 'NEW PAYMENT METHOD',
    number: 'Card Number',
    expiration: 'Expiration',
    expirationPlaceholder: 'MM/YY',
    securityCode: 'Security Code',
    addCard: 'ADD CARD',
    or: 'or',
    payPal: 'CONTINUE WITH PAYPAL',
    problems: {
      number: 'Please check the card number.',
      expiration: 'Please check the date.',
      securityCode: 'Please check the code.',
    },
  },
};
