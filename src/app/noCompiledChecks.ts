import { z } from 'zod';

// Writing and compiling a checker for each record costs far more than the few answers that it would check.
z.config({ jitless: true });
